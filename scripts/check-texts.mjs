// Checks that every text of the code has its Chinese wording, with the same arguments.
import { readFileSync } from 'node:fs';
import { join, relative } from 'node:path';

import { listFiles, readImports, SRC } from './sources.mjs';

const TEXTS = join(SRC, 'i18n', 'messages', 'zh');

const CALL = /(?<![\w$])(?:\$t|tHtml|I18nMarker)\(/g;
/** Tables of these folders hold message keys as plain data. */
const DATA_FOLDER = /^(?:router|fs|metrics)\//;
const DATA_KEY = /(?<![\w.])["']?(?:text|label|title)["']?:\s*(?='|")/g;
/** Inputs of components that take a key. */
const KEY_ATTRIBUTE = /\s(?:label|message)="([^"]+)"/g;
const COMMENT = /\/\*[\s\S]*?\*\/|(?<=^|\s)\/\/.*$|<!--[\s\S]*?-->/gm;
const STRING = /'(?:\\.|[^'\\])*'|"(?:\\.|[^"\\])*"|`(?:\\.|[^`\\])*`/y;

const readLiteral = (literal) =>
  literal
    .slice(1, -1)
    .replace(/\\(?:u([\da-f]{4})|(n)|([\s\S]))/gi, (_, code, line, char) =>
      code ? String.fromCharCode(parseInt(code, 16)) : line ? '\n' : char,
    );

/** The literal keys that the first argument of a call can give: one, or both branches of a choice. */
function readKeys(source, start) {
  const keys = [];
  let depth = 0;
  let before = '';
  for (let index = start; index < source.length; index++) {
    const char = source[index];
    STRING.lastIndex = index;
    const literal = STRING.exec(source)?.[0];
    if (literal) {
      index += literal.length - 1;
      const isResult = depth === 0 && /^$|[?:|&]$/.test(before) && !/^\s*[=!]==/.test(source.slice(index + 1));
      if (isResult && !(literal[0] === '`' && literal.includes('${'))) keys.push(readLiteral(literal));
      before = literal;
    } else if ('([{'.includes(char)) {
      depth++;
    } else if (')]}'.includes(char)) {
      if (--depth < 0) break;
    } else if (char === ',' && depth === 0) {
      break;
    }
    if (!literal && char.trim()) before = char;
  }
  return keys;
}

const ARGUMENT = /\s*(\w+)\s*(?:\}|,\s*(?:select|plural)\s*,)/y;
const CASE = /\s*(=?\w+)\s*\{/y;

function match(pattern, message, start) {
  pattern.lastIndex = start;
  return pattern.exec(message);
}

/** Notes the arguments of a message with the cases that they choose from; returns where the text ends. */
function readText(message, start, found) {
  let index = start;
  while (index < message.length && message[index] !== '}') {
    const argument = message[index++] === '{' && match(ARGUMENT, message, index);
    if (!argument) continue;
    const [source, name] = argument;
    found.add(name);
    index += source.length;
    if (source.endsWith('}')) continue;
    for (let choice = match(CASE, message, index); choice; choice = match(CASE, message, index)) {
      found.add(`${name}: ${choice[1]}`);
      index = readText(message, index + choice[0].length, found) + 1;
    }
    index = message.indexOf('}', index) + 1 || message.length;
  }
  return index;
}

function getArguments(message) {
  const found = new Set();
  readText(message, 0, found);
  return [...found].sort().join();
}

/** Texts of this folder load with the modules that import them. */
const LATE_TEXTS = join(TEXTS, 'late');

const imports = new Map();

/** The late texts that are there whenever the file runs. */
function getLateTexts(file) {
  const reached = new Set([file]);
  for (const next of reached) {
    if (!imports.has(next))
      imports.set(
        next,
        readImports(next).filter(({ kind }) => kind === 'static'),
      );
    imports.get(next).forEach(({ path }) => reached.add(path));
  }
  return reached;
}

/** The type of all keys. */
const KEY_TYPE = new Set(readImports(join(SRC, 'i18n', 'MessageKey.ts')).map(({ path }) => path));

const texts = new Map();
const problems = [];
for (const file of listFiles(TEXTS)) {
  if (!KEY_TYPE.has(file)) problems.push(`${relative('.', file)} is missing in the type MessageKey`);
  const { default: messages } = await import(`data:text/javascript,${encodeURIComponent(readFileSync(file, 'utf8'))}`);
  for (const [key, text] of Object.entries(messages)) {
    if (!text) problems.push(`${file}: no text for '${key}'`);
    if (texts.has(key)) problems.push(`${file}: '${key}' also stands in ${texts.get(key)}`);
    if (getArguments(key) !== getArguments(text)) problems.push(`${file}: other arguments than in '${key}': '${text}'`);
    texts.set(key, file);
  }
}

const used = new Set();
for (const file of listFiles(SRC).filter((path) => !path.startsWith(TEXTS))) {
  const source = readFileSync(file, 'utf8').replace(COMMENT, '');
  const findKeys = (pattern) =>
    [...source.matchAll(pattern)].flatMap((place) => readKeys(source, place.index + place[0].length));
  const attributes = [...source.matchAll(KEY_ATTRIBUTE)].map(([, key]) => key).filter((key) => texts.has(key));
  const calls = [...findKeys(CALL), ...attributes];
  const keys = new Set([...calls, ...(DATA_FOLDER.test(relative(SRC, file)) ? findKeys(DATA_KEY) : [])]);
  const report = (problem, found) => {
    if (found.length)
      problems.push(`${relative('.', file)}: ${problem}\n${found.map((key) => `    ${key}`).join('\n')}`);
  };
  report(
    'no Chinese text for',
    [...keys].filter((key) => key && !texts.has(key)),
  );
  const late = calls.filter((key) => texts.get(key)?.startsWith(LATE_TEXTS));
  const loaded = late.length ? getLateTexts(file) : undefined;
  report(
    'imports nothing that brings the Chinese text for',
    late.filter((key) => !loaded.has(texts.get(key))),
  );
  keys.forEach((key) => used.add(key));
}

if (problems.length) {
  console.error(problems.join('\n'));
  process.exit(1);
}
console.log(`${used.size} texts of the code have their Chinese wording`);
