/*
 * Builds the predicates that decide whether a route suits a stock or a user. Factories take the
 * accepted values first and return a function that is called later with the subject, which may be
 * missing.
 */
import type { DisplayCallback, DisplayedStock } from '../types';

type Condition = (stock?: DisplayedStock) => boolean;

/**
 * A missing stock or field is read as '', which matches none of the usual values, so the answer is
 * false. isArea('cn', 'hk') accepts either code.
 */
const isOneOf =
  (read: (stock: DisplayedStock) => string | undefined) =>
  (...values: string[]): Condition =>
  (stock) =>
    values.includes((stock && read(stock)) ?? '');

export const isArea = isOneOf(({ areaCode }) => areaCode);
export const isMarket = isOneOf(({ market }) => market);
export const isFamily = isOneOf(({ fsTableType }) => fsTableType);
export const isExchange = isOneOf(({ exchange }) => exchange);
export const isSource = isOneOf(({ source }) => source);

/**
 * Stops at the first false; with no conditions it gives true. It takes boolean conditions only, so
 * a callback that returns "invisible" does not belong here.
 */
export const every =
  (...conditions: Condition[]): DisplayCallback =>
  (stock) =>
    conditions.every((condition) => condition(stock));

/**
 * Unlike the value checks above, a missing stock passes.
 */
export const isOpen: Condition = (stock) => !stock?.isBlocked;

/**
 * Falls back to an empty list, which the next three checks accept.
 */
const getMarkets = (stock?: DisplayedStock): string[] => stock?.constituentsMarkets ?? [];

export const hasNoUsConstituents: Condition = (stock) => !getMarkets(stock).includes('us');
/**
 * An empty list passes, as every is true when there is nothing to test; ['a', 'h'] fails.
 */
export const hasOnlyAShares: Condition = (stock) => getMarkets(stock).every((market) => market === 'a');
export const hasOneMarket: Condition = (stock) => getMarkets(stock).length <= 1;
/**
 * Needs exactly one market, so an empty list fails here although it passes hasOneMarket.
 */
export const holdsOnlyOwnMarket: Condition = (stock) =>
  getMarkets(stock).length === 1 && getMarkets(stock)[0] === stock?.market;

/** The back office asks the signed-in user instead of a security. */
export const forRoles =
  (...roles: string[]): Condition =>
  (user) =>
    roles.includes(user?.role ?? '');

/**
 * Reads the browser's location on each call, not at load time.
 */
export const isLocalBoss: Condition = (user) => location.host.includes('localhost') && user?.role === 'boss';
