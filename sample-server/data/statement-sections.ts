import { memoize } from 'es-toolkit';

import type { FsItemTable } from '@/fs/types';

/** A line of a statement and the lines that add up to it. */
interface Section {
  total: string;
  parts: string[];
}

const NOTHING: Section = { total: '', parts: [] };

/** The section of each part. Parts stand below their total, but above it in the statement of cash flows. */
export const getSections = memoize((items: FsItemTable): Map<string, Section> => {
  const sections = new Map<string, Section>();
  const isUpward = 'ncffoa' in items;
  // Some areas tell the results of the cash flows alone.
  if (isUpward && !('stciffoa' in items)) return sections;
  const lines = Object.entries(items).filter(
    ([, { rowType, displayType }]) => rowType === 't' || (rowType !== 'ef' && displayType === 'number_large'),
  );
  // Cash flows end with what turns the profit into them.
  let section = isUpward ? NOTHING : undefined;
  let whole: Section = NOTHING;
  for (const [field, { rowType, prefix }] of isUpward ? lines.reverse() : lines) {
    const addTo = (owner: Section) => {
      owner.parts.push(field);
      sections.set(field, owner);
    };
    if (prefix === '(included)' || (prefix === '(-)' && whole.parts.length)) {
      if (isUpward) sections.set(field, NOTHING);
      else addTo(whole);
      continue;
    }
    whole = { total: field, parts: [] };
    if (rowType === 't') section = undefined;
    // What comes between two results is told by the items that other pages show.
    else if (rowType === 'ec' || rowType === 'ed') {
      sections.set(field, NOTHING);
      if (rowType === 'ec') section = NOTHING;
    } else if (rowType) section = { total: field, parts: [] };
    else if (section === NOTHING) sections.set(field, NOTHING);
    else if (section && field.startsWith('tet')) {
      // The equity of the parent ends its own parts.
      section.total = field;
      section = undefined;
    } else if (section) addTo(section);
  }
  return sections;
});
