import type { Day } from './calendar';
import { addMonths, getToday, splitDay } from './calendar';
import type { Company } from './companies';
import { createRandom, pick } from './random';

const GIVEN_NAMES = ['知远', '若川', '静怡', '思齐', '明远', '佩兰', '云舟', '怀瑾', '一诺', '书宁'];
const FAMILIES = [...'林陈吴郑周王赵孙'];
const TITLES = ['董事长', '董事、总经理', '独立董事', '财务总监', '副总经理', '监事', '董事会秘书'];
const DEGREES = ['本科', '硕士', '博士', '大专'];
const TERM_MONTHS = 36;

export interface Resume {
  day: Day;
  name: string;
  inJob: boolean;
  [field: string]: unknown;
}

/** Those who led a mainland company since its listing. */
export function getResumes(company: Company): Resume[] {
  const random = createRandom(`executives ${company._id}`);
  const today = getToday();
  const resumes: Resume[] = [];
  for (const [place, jobTitle] of TITLES.entries()) {
    for (let start = company.startDay; start < today;) {
      const end = addMonths(start, TERM_MONTHS * (1 + Math.floor(random() * 3)));
      const inJob = end > today;
      const name = pick(random, FAMILIES) + pick(random, GIVEN_NAMES);
      const resume: Resume = {
        day: start + 3,
        name,
        gender: random() < 0.7 ? '男' : '女',
        yearOfBirth: splitDay(start).year - 35 - Math.floor(random() * 20),
        highestEducation: pick(random, DEGREES),
        jobTitle,
        appointmentDay: start,
        ...(!inJob && { resignationDay: end }),
        ...(place === 0 && inJob && { majority: 0.083, nolimit: 0.021 }),
        personalProfile: `${name}，${pick(random, DEGREES)}学历，曾任职于多家上市公司，现任${company.shortName}${jobTitle}。`,
        inJob,
      };
      resumes.push(resume);
      // The same appointment, declared again with the next report.
      if (random() < 0.2) resumes.push({ ...resume, day: start + 60 });
      start = end;
    }
  }
  return resumes.sort((a, b) => Number(b['appointmentDay']) - Number(a['appointmentDay']));
}

const DUTIES = ['director', 'supervisor', 'senior_management', 'secretary'];

export function getHkResumes(company: Company): object[] {
  const random = createRandom(`executives ${company._id}`);
  return Array.from({ length: 26 }, (_, index) => {
    const name = pick(random, FAMILIES) + pick(random, GIVEN_NAMES);
    return {
      name,
      type: DUTIES[index < 12 ? 0 : 1 + (index % 3)],
      title: index % 4 ? ['执行董事', '独立非执行董事', '非执行董事'][index % 3] : '',
      introduction: `<p><strong>${name}</strong>，于${splitDay(company.startDay).year + (index % 9)}年加入${company.shortName}。</p><p>他负责集团的<b>战略规划</b>。</p>`,
    };
  });
}

/** By the names that the company has had; one in three has no present one. */
export function getDirectors(company: Company): object[] {
  const random = createRandom(`directors ${company._id}`);
  const hasCurrent = company.stockCode !== '09910';
  const names = [
    ...(hasCurrent ? [{ companyName: company.name, status: 'current', since: 0 }] : []),
    { companyName: `${company.name.slice(0, 2)}实业有限公司`, status: 'delisted', since: 96 },
    { companyName: `${company.name.slice(0, 2)}发展有限公司`, status: 'delisted', since: 180 },
  ];
  return names.flatMap(({ companyName, status, since }) =>
    Array.from({ length: 7 }, (_, index) => {
      const end = addMonths(getToday(), -since);
      return {
        companyName,
        status,
        name: pick(random, FAMILIES) + pick(random, GIVEN_NAMES),
        capacity: index % 3 ? ['执行董事', '非执行董事'][index % 2] : '独立非执行董事',
        position: index === 0 ? '董事会主席' : '',
        appointmentDay: addMonths(end, -40 - index * 7),
        ...((status === 'delisted' || index > 4) && { resignationDay: addMonths(end, -index) }),
      };
    }),
  );
}
