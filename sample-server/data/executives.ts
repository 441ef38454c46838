import { memoize, uniqBy } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, getToday, splitDay } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { createRandom, pick } from './random';

const WOMEN = ['静怡', '佩兰', '书宁', '晓岚'];
const GIVEN_NAMES = ['知远', '若川', '思齐', '明远', '云舟', '怀瑾', '一诺', '立诚', '承泽', '国栋', ...WOMEN];
const FAMILIES = [...'林陈吴郑周王赵孙沈顾叶许罗梁'];
const TITLES = [
  ...['董事长', '董事、总经理', '独立董事', '独立董事', '独立董事', '财务总监', '副总经理', '监事', '董事会秘书'],
];
const DEGREES = ['本科', '硕士', '博士', '大专'];
const TERM_MONTHS = 36;

/** Names that nobody else of a company has. */
function createNaming(random: () => number): () => string {
  const taken = new Set<string>();
  const choose = (): string => {
    const name = pick(random, FAMILIES) + pick(random, GIVEN_NAMES);
    if (taken.has(name)) return choose();
    taken.add(name);
    return name;
  };
  return choose;
}

const createResumes = memoize((company: Company) => {
  const random = createRandom(`executives ${company._id}`);
  const nameNext = createNaming(random);
  const today = company.delistedDay ?? getToday();
  const resumes = [];
  for (const jobTitle of TITLES) {
    for (let start = company.startDay; start < today;) {
      const end = addMonths(start, TERM_MONTHS * (1 + Math.floor(random() * 3)));
      const inJob = end > today;
      const [name, highestEducation] = [nameNext(), pick(random, DEGREES)];
      const resume = {
        day: Math.min(start + 3, today),
        name,
        gender: WOMEN.includes(name.slice(1)) ? '女' : '男',
        yearOfBirth: splitDay(start).year - 35 - Math.floor(random() * 20),
        highestEducation,
        jobTitle,
        appointmentDay: start,
        ...(!inJob && { resignationDay: end }),
        personalProfile: `${name}，${highestEducation}学历，先后任职于多家上市公司，${inJob ? '现' : '曾'}任${company.shortName}${jobTitle}。`,
        inJob,
      };
      resumes.push(resume);
      // The same appointment, declared again with the next report.
      if (random() < 0.2 && start + 60 <= today) resumes.push({ ...resume, day: start + 60 });
      start = end;
    }
  }
  return resumes.sort((a, b) => b.appointmentDay - a.appointmentDay);
});

/** Those who led a company since its listing. */
export const getResumes = (company: Company) => createResumes(getMainShare(company));

/** The resumes of those who held an office of a company on a day. */
const findResumes = (company: Company, jobTitle: string, day: Day) =>
  uniqBy(
    getResumes(company).filter(
      (resume) =>
        resume.jobTitle === jobTitle && resume.appointmentDay <= day && day < (resume.resignationDay ?? Infinity),
    ),
    ({ name }) => name,
  );

export const findOfficers = (company: Company, jobTitle: string, day: Day): string[] =>
  findResumes(company, jobTitle, day).map(({ name }) => name);

/** What Hong Kong calls the offices of a mainland company. */
const HK_OFFICES = {
  董事长: { type: 'director', title: '执行董事' },
  '董事、总经理': { type: 'director', title: '执行董事' },
  独立董事: { type: 'director', title: '独立非执行董事' },
  财务总监: { type: 'senior_management', title: '财务总监' },
  副总经理: { type: 'senior_management', title: '副总裁' },
  监事: { type: 'supervisor', title: '监事' },
  董事会秘书: { type: 'secretary', title: '公司秘书' },
};

const getHkOfficers = (company: Company) =>
  Object.entries(HK_OFFICES).flatMap(([jobTitle, duty]) =>
    findResumes(company, jobTitle, getToday()).map(({ name, appointmentDay }) => ({ name, appointmentDay, ...duty })),
  );

/** The first one takes the chair. */
export const getHkDirectors = (company: Company) => getHkOfficers(company).filter(({ type }) => type === 'director');

const TASKS = ['战略规划', '财务与投资', '海外业务', '人力资源', '风险管理'];

export const getHkResumes = (company: Company): object[] =>
  getHkOfficers(company).map(({ appointmentDay, ...officer }, index) => ({
    ...officer,
    // Some reports name the duty alone.
    ...(index % 4 === 3 && { title: '' }),
    introduction: `<p><strong>${officer.name}</strong>，于${splitDay(appointmentDay).year}年加入${company.shortName}。</p><p>主要负责集团的<b>${TASKS[index % TASKS.length]}</b>。</p>`,
  }));

const CAPACITIES = ['执行董事', '非执行董事', '独立非执行董事'];

/** By the names that the company has had. */
export function getDirectors(company: Company): object[] {
  const nameNext = createNaming(createRandom(`directors ${company._id}`));
  const present = getHkDirectors(company);
  const names = [
    { companyName: company.name, status: 'current', since: 0 },
    { companyName: `${company.name.slice(0, 2)}实业有限公司`, status: 'delisted', since: 96 },
    { companyName: `${company.name.slice(0, 2)}发展有限公司`, status: 'delisted', since: 180 },
  ];
  return names.flatMap(({ companyName, status, since }) =>
    Array.from({ length: 7 }, (_, index) => {
      const end = addMonths(getToday(), -since);
      const hasLeft = status === 'delisted' || index > 4;
      const { name, title, appointmentDay } = (!hasLeft && present[index]) || {
        name: nameNext(),
        title: CAPACITIES[index % 3],
        appointmentDay: addMonths(end, -40 - index * 7),
      };
      return {
        companyName,
        status,
        name,
        capacity: title,
        position: index === 0 ? '董事会主席' : '',
        appointmentDay,
        ...(hasLeft && { resignationDay: addMonths(end, -index) }),
      };
    }),
  );
}
