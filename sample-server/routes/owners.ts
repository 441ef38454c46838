import { uniq } from 'es-toolkit';

import { answerKind } from '../asked-securities';
import type { Company } from '../data/companies';
import { getDirectors, getHkResumes, getResumes } from '../data/executives';
import type { HolderList } from '../data/holders';
import { getHeldParts, getHolderReports } from '../data/holders';
import { getEquityChanges, getExecutiveChanges, getLatestHolders, getPledges } from '../data/holding-changes';
import { getMajorChanges } from '../data/major-holders';
import { answerDatedList, inMarkets, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { getPage } from '../paging';

type Body = Record<string, unknown>;

const holders = (list: HolderList): Handler =>
  answerDatedList(
    'company',
    inMarkets(['a', 'b'], (company) => getHolderReports(company, list)),
  );

const isWanted = (value: unknown, wanted: unknown): boolean => !wanted || wanted === 'all' || value === wanted;

const getDisclosures = (company: Company, { type, shareholdersType, reasonCodes, name, excludeDuplicate }: Body) =>
  getEquityChanges(company).filter(
    (change) =>
      isWanted(change.type, type ?? shareholdersType) &&
      isWanted(change.name, name) &&
      (!Array.isArray(reasonCodes) ||
        (change['disclosureReasons'] as { code: number }[]).some(({ code }) => reasonCodes.includes(code))) &&
      !(excludeDuplicate && change['concatDirectorName']),
  );

const isOfDirection = (shares: unknown, wanted: unknown): boolean =>
  wanted === 'increase' ? Number(shares) > 0 : wanted === 'decrease' ? Number(shares) < 0 : true;

/** Who holds a company, who leads it, and what they do with its shares. */
export const ownersRoutes: Routes = {
  'POST company/shareholders/majority': holders('majority'),
  'POST company/shareholders/nolimit': holders('nolimit'),
  'POST company/shareholders/fund': holders('fund'),
  'POST company/shareholders/fund-collection': holders('fund-collection'),
  'POST company/shareholders/institution': holders('institution'),

  'POST company/shareholders/latest': answerDatedList(
    'company',
    inMarkets(['h'], (company, { type }) =>
      getLatestHolders(company).filter((holder) => isWanted(holder['type'], type)),
    ),
    { isPaged: true },
  ),
  'POST company/shareholders-equity-change/list': answerDatedList('company', inMarkets(['h'], getDisclosures)),
  'POST company/shareholders-equity-change/shareholder-names': answerKind(['company'], (company, body) =>
    uniq(getDisclosures(company, { ...body, name: undefined }).map(({ name }) => name)),
  ),
  'POST company/shareholders-equity-change/major-list': answerDatedList(
    'company',
    inMarkets(['a'], (company, { shareChangeType, shareholderName }) =>
      getMajorChanges(company).filter(
        (change) =>
          isOfDirection(change['changeQuantity'], shareChangeType) &&
          isWanted(change['shareholderName'], shareholderName),
      ),
    ),
  ),
  'POST company/executive-shares-change/list': answerDatedList(
    'company',
    inMarkets(['a', 'b'], (company, { shareChangeType }) =>
      getExecutiveChanges(company).filter((change) => isOfDirection(change['changedShares'], shareChangeType)),
    ),
  ),
  'POST company/pledge-detail/list': answerDatedList('company', inMarkets(['a'], getPledges), { isPaged: true }),

  'POST company/senior-executive/list': answerKind(['company'], (company, body) => {
    const resumes = getResumes(company)
      .filter(({ inJob }) => isWanted(inJob ? 'yes' : 'no', body.inJob))
      .map((resume) => ({ ...resume, ...getHeldParts(company, resume.name) }));
    const { list, total } = getPage(resumes, body);
    return { list: writeDates(list, 'cn'), total };
  }),
  'POST company/senior-executive/h/list': answerKind(['company'], (company, body) => {
    const resumes = getHkResumes(company) as { type: string }[];
    return getPage(
      resumes.filter(({ type }) => isWanted(type, body.type)),
      body,
    );
  }),
  'POST company/directors/list': answerKind(['company'], (company) =>
    writeDates(getDirectors(company), company.areaCode),
  ),
};
