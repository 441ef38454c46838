import { describe, expect, it, vi } from 'vitest';

import { registerMessages } from '@/i18n/catalogue';
import { formatMessage } from '@/i18n/messageFormat';
import { $t, tHtml } from '@/i18n/translate';

describe('formatMessage', () => {
  it.each([
    ["don't touch <b class='x'>{name}</b>", { name: 1.5 }, "don't touch <b class='x'>1.5</b>"],
    ['{count, plural, one {one day} other {# days}}', { count: 1 }, 'one day'],
    ['recent {count, plural, one {one day} other {# days}} #1', { count: 5 }, 'recent 5 days #1'],
    ['{G, select, q{quarter} hy{half year} other{chain}} / year', { G: 'hy' }, 'half year / year'],
    ['{G, select, q{quarter} other{chain}} YoY', {}, 'chain YoY'],
    ['{y} {o, select, false{year} other{years}} {m}', { y: 1, o: false, m: 2 }, '1 year 2'],
    ['{missing}|', {}, '|'],
  ])('%s', (message, args, expected) => {
    expect(formatMessage(message, args)).toBe(expected);
  });
});

describe('$t', () => {
  it('shows an unknown key as written, braces included, and names it in the console', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    expect($t('No such {thing}', { thing: 1 })).toBe('No such {thing}');
    expect($t(undefined)).toBe('');
    expect(warn).toHaveBeenCalledWith("'No such {thing}'  not translate");
  });

  it('escapes the arguments of messages that are shown as HTML', () => {
    registerMessages({ 'Hello <b>{name}</b>': '你好<b>{name}</b>' });
    expect(tHtml('Hello <b>{name}</b>', { name: '<img src=x>' })).toBe('你好<b>&lt;img src=x&gt;</b>');
  });
});
