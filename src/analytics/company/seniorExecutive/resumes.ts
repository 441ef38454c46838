import { groupToMap } from '@/utils/groupToMap';

/** An appointment in a mainland company, as it was declared on a day. */
export interface ResumeRecord {
  date: Date;
  name: string;
  gender?: string;
  yearOfBirth?: number;
  highestEducation?: string;
  jobTitle?: string;
  appointmentDate?: Date;
  resignationDate?: Date;
  /** Of all shares, and of the A shares that circulate, where he is among the largest holders. */
  majority?: number | null;
  nolimit?: number | null;
  personalProfile?: unknown;
  inJob?: boolean;
  age?: number;
}

/** One row for each appointment, as it was declared first; the newest appointment first. */
export function mergeResumes(rows: readonly ResumeRecord[]): ResumeRecord[] {
  const getTime = ({ appointmentDate }: ResumeRecord) => appointmentDate?.getTime() ?? -Infinity;
  const sorted = [...rows].sort((a, b) => getTime(b) - getTime(a));
  const groups = groupToMap(sorted, (row) => `${row.name}${row.jobTitle}${getTime(row)}`);
  return [...groups.values()].map((group) => {
    const first = group.reduce((earliest, row) => (row.date < earliest.date ? row : earliest));
    const { yearOfBirth } = first;
    return { ...first, age: yearOfBirth && new Date().getFullYear() - yearOfBirth };
  });
}
