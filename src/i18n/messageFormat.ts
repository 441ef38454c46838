export type MessageArguments = Record<string, unknown>;

type Format = (args: MessageArguments, count?: unknown) => string;

interface Parsed {
  format: Format;
  end: number;
}

const CASE = /\s*(=?\w+)\s*\{/y;

const join = (parts: Format[]): Format =>
  parts.length === 1 ? (parts[0] as Format) : (...args) => parts.map((part) => part(...args)).join('');

/** Reads text up to the brace that closes it, or to the end. */
function parseText(source: string, start: number): Parsed {
  const parts: Format[] = [];
  let index = start;
  while (index < source.length && source[index] !== '}') {
    if (source[index] === '{') {
      const argument = parseArgument(source, index + 1);
      parts.push(argument.format);
      index = argument.end;
      continue;
    }
    const next = source.slice(index).search(/[{}]/);
    const text = next < 0 ? source.slice(index) : source.slice(index, index + next);
    parts.push(
      text.includes('#') ? (_, count) => (count === undefined ? text : text.replace(/#/g, String(count))) : () => text,
    );
    index += text.length;
  }
  return { format: parts.length ? join(parts) : () => '', end: index };
}

/** An argument in braces: {name}, {name, select, a{…} other{…}} or {name, plural, one{…} other{…}}. */
function parseArgument(source: string, start: number): Parsed {
  const close = source.indexOf('}', start);
  const [name = '', kind] = source
    .slice(start, close < 0 ? undefined : close)
    .split(',', 2)
    .map((part) => part.trim());
  if (!kind) return { format: (args) => String(args[name] ?? ''), end: close < 0 ? source.length : close + 1 };

  const cases: Record<string, Format> = {};
  let index = source.indexOf(',', source.indexOf(',', start) + 1) + 1;
  for (CASE.lastIndex = index; ; CASE.lastIndex = index) {
    const match = CASE.exec(source);
    if (!match) break;
    const text = parseText(source, CASE.lastIndex);
    cases[match[1] as string] = text.format;
    index = text.end + 1;
  }
  const end = source.indexOf('}', index) + 1 || source.length;
  const isPlural = kind === 'plural';
  const format: Format = (args, count) => {
    const value = args[name];
    const choice = isPlural
      ? (cases[`=${value}`] ?? (Number(value) === 1 ? cases['one'] : undefined))
      : cases[String(value)];
    return (choice ?? cases['other'])?.(args, isPlural ? value : count) ?? '';
  };
  return { format, end };
}

const compiled = new Map<string, Format>();

/** Formats a message with named, select and plural arguments; markup and apostrophes are plain text. */
export function formatMessage(message: string, args: MessageArguments = {}): string {
  if (!message.includes('{')) return message;
  let format = compiled.get(message);
  if (!format) {
    format = parseText(message, 0).format;
    compiled.set(message, format);
  }
  return format(args);
}
