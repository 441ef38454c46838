import type { StockRecord } from '@/api/types';

/** What a company registered about itself. */
export interface CompanyProfile {
  companyName?: string;
  historyStockNames?: string[];
  province?: string;
  city?: string;
  mainBusiness?: string;
  businessScope?: string;
  profile?: string;
  chairman?: string;
  legalRepresentative?: string;
  generalManager?: string;
  boardSecretory?: string;
  independentDirectors?: string[];
  accountingFirm?: string;
  lawOffice?: string;
  establishDate?: Date;
  registeredCapital?: number;
  contactNumber?: string;
  postalCode?: string;
  fax?: string;
  email?: string;
  website?: string;
  registeredAddress?: string;
  officeAddress?: string;
  listingDate?: Date;
  capitalStructureClassA?: number;
  capitalStructureClassB?: number;
  classAdescription?: string;
  classBdescription?: string;
  summary?: string;
  listingCategory?: string;
  registrar?: string;
  fiscalYearEnd?: Date;
}

/** The current name is none of the former ones. */
export const withoutCurrentName = (profile: CompanyProfile, { name }: StockRecord): CompanyProfile => ({
  ...profile,
  historyStockNames: profile.historyStockNames?.filter((former) => former !== name),
});

/** Two kinds of shares with different votes; most companies have one. */
export function getShareClasses(profile: CompanyProfile) {
  const { capitalStructureClassA, capitalStructureClassB, classAdescription, classBdescription } = profile;
  if (!capitalStructureClassA || !capitalStructureClassB) return [];
  const total = capitalStructureClassA + capitalStructureClassB;
  return [
    { name: classAdescription, shares: capitalStructureClassA, ratio: capitalStructureClassA / total },
    { name: classBdescription, shares: capitalStructureClassB, ratio: capitalStructureClassB / total },
  ];
}
