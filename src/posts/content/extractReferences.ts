/*
 * Collects from a post's HTML the ids, names and addresses it refers to, without changing the
 * tree. Each getter gives readAll a selector built from POST_REFERENCE_CONFIG and a function that
 * reads one element. Those class and attribute names must therefore match the ones used when the
 * HTML was written.
 */
import { uniq } from 'es-toolkit';

import type { AreaCode, INDUSTRY_SOURCE, StockType, ValueOf } from '@/constants';
import { getStockId } from '@/utils/stockId';

import { MENTION_SEPARATOR, POST_REFERENCE_CONFIG } from './POST_REFERENCE_CONFIG';

const { stock, user, tag, image, metrics_compare: chart, user_data: userData } = POST_REFERENCE_CONFIG;
const { areaCode, tickerId, stockType, source } = stock.attributes;
const MENTIONS = [stock, user, tag].map(({ className }) => className);
const SEPARATORS = new RegExp(MENTION_SEPARATOR, 'g');
const LOCAL_ADDRESS = /https?:\/\/localhost/;

/**
 * Values come in document order, and a repeated one keeps its first place. A reader skips an
 * element by returning null, undefined or ''.
 */
function readAll<T>(root: ParentNode, selector: string, read: (element: Element) => T | null | undefined): T[] {
  const values = [...root.querySelectorAll(selector)].map(read);
  return uniq(values.filter((value): value is T & {} => value !== null && value !== undefined && value !== ''));
}

/** The security that the link of a mention names: by its id, or by the parts of it. */
function readStockId(link: Element): number | undefined {
  const id = link.getAttribute('s');
  if (id) return Number.parseInt(id, 10);
  const [area, ticker, type] = [areaCode, tickerId, stockType].map((name) => link.getAttribute(name));
  // These three parts are required; the industry source is optional and is passed on as undefined
  // when absent.
  if (!area || !ticker || !type) return undefined;
  const industrySource = (link.getAttribute(source) ?? undefined) as ValueOf<typeof INDUSTRY_SOURCE> | undefined;
  // One mention that getStockId refuses must not cost the post its other references, so the error
  // is logged and the mention skipped.
  try {
    return getStockId(area as AreaCode, ticker, type as StockType, { industrySource });
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/**
 * The separators go first, since one at an end would hide the '#' from the anchored pattern. One
 * '#' is taken from each end: '#a#b#' becomes 'a#b'.
 */
export const readTagName = (text: string | null | undefined): string =>
  (text ?? '').replace(SEPARATORS, '').trim().replace(/^#|#$/g, '');

export const getStockMentions = (root: ParentNode): number[] =>
  readAll(root, `.${stock.className}`, (mention) => {
    const link = mention.querySelector('a');
    return link && readStockId(link);
  });

export const getUserMentions = (root: ParentNode): string[] =>
  readAll(root, `.${user.className}`, (mention) => mention.querySelector('a')?.getAttribute('user-id'));

export const getPostTags = (root: ParentNode): string[] =>
  readAll(root, `.${tag.className}`, (mention) => readTagName(mention.querySelector('span')?.textContent));

/**
 * Another attribute can be asked for, such as the image key that initImages writes into live
 * content.
 */
export const getImageIds = (root: ParentNode, attribute: string = image.imageIdAttr): string[] =>
  readAll(root, `img.${image.className}`, (element) => element.getAttribute(attribute));

export const getUserDataIds = (root: ParentNode): string[] =>
  readAll(root, `.${userData.className}`, (element) => element.getAttribute(userData.idAttribute));

/**
 * Only the part before the first '|' is the id: 'abc|x' gives 'abc'.
 */
export const getChartMakerTemplateIds = (root: ParentNode): string[] =>
  readAll(
    root,
    `.${chart.className}`,
    (element) => element.getAttribute(chart.infoAttribute)?.split(chart.valueSplitor)[0],
  );

/** Addresses of the web; mentions are no links. */
export const getLinks = (root: ParentNode): string[] =>
  readAll(root, 'a', (link) => {
    // The stored text, not the href property, which would turn a relative path into a full address
    // and let it pass as a web link.
    const address = link.getAttribute('href') ?? '';
    const isMention = MENTIONS.some((name) => link.className.includes(name));
    return !isMention && /https?:\/\//.test(address) && !LOCAL_ADDRESS.test(address) ? address : undefined;
  });
