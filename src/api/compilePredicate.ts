/**
 * Turns the text of a one-parameter function into a working predicate by parsing it. readTokens
 * cuts the text into tokens, then the readers inside compilePredicate walk them with one shared
 * position, descending from readChoice through readOperation, readSigned and readMembers to
 * readOperand. Each of these returns a closure that computes its part from a scope, the map of
 * parameter names to values. Syntax errors therefore appear while compiling, but unknown names,
 * unknown methods and reads from null appear when the predicate is called.
 */
type Scope = Readonly<Record<string, unknown>>;
type Expression = (scope: Scope) => unknown;
/**
 * The right side comes as a function so that ||, ?? and && can leave it unevaluated: in x &&
 * x.name, a null x never reaches the member read.
 */
type Operator = (left: unknown, getRight: () => unknown) => unknown;

/**
 * Punctuation and operators count as words too. Quoted text has its own kind, so a quoted bracket
 * is not mistaken for syntax.
 */
interface Token {
  kind: 'number' | 'text' | 'word';
  value: string;
}

/**
 * The sticky flag makes a match start exactly at lastIndex, so an unknown character fails instead
 * of being skipped. A single = matches no alternative, which rejects assignments here.
 */
const TOKEN =
  /\s*(?:(\d+(?:\.\d+)?)|'((?:[^'\\]|\\.)*)'|"((?:[^"\\]|\\.)*)"|([a-z_$][\w$]*|=>|[=!]==?|[<>]=?|&&|\|\||\?\?|[-+*/%!.,:;?()[\]{}]))/iy;

/**
 * The casts satisfy the type checker and convert nothing, so + still joins texts and === compares
 * values of any type.
 */
const compute =
  (operate: (left: number, right: number) => unknown): Operator =>
  (left, getRight) =>
    operate(left as number, getRight() as number);
/**
 * Treats null and undefined as equal but otherwise converts nothing: '5' == 5 is false here,
 * though true in JavaScript.
 */
const isLooselyEqual = (left: unknown, right: unknown) => left === right || (left ?? null) === (right ?? null);

/** By strength of binding. */
const OPERATORS: Record<string, Operator>[] = [
  { '||': (left, getRight) => left || getRight(), '??': (left, getRight) => left ?? getRight() },
  { '&&': (left, getRight) => left && getRight() },
  {
    '===': compute((left, right) => left === right),
    '!==': compute((left, right) => left !== right),
    '==': compute(isLooselyEqual),
    '!=': compute((left, right) => !isLooselyEqual(left, right)),
  },
  {
    '<': compute((left, right) => left < right),
    '<=': compute((left, right) => left <= right),
    '>': compute((left, right) => left > right),
    '>=': compute((left, right) => left >= right),
  },
  { '+': compute((left, right) => left + right), '-': compute((left, right) => left - right) },
  {
    '*': compute((left, right) => left * right),
    '/': compute((left, right) => left / right),
    '%': compute((left, right) => left % right),
  },
];

/**
 * The value of undefined is itself undefined, so a lookup must ask has before get.
 */
const LITERALS = new Map<string, unknown>([
  ['true', true],
  ['false', false],
  ['null', null],
  ['undefined', undefined],
]);

/** What a predicate may call on texts, lists and dates; none of it changes anything. */
const METHODS = new Set(
  'includes startsWith endsWith indexOf slice toLowerCase getFullYear getMonth getDate getTime'.split(' '),
);

function readTokens(code: string): Token[] {
  const tokens: Token[] = [];
  // Trailing spaces would keep the loop going with no token left to match, and end in an error.
  const source = code.trimEnd();
  // The pattern object is shared between calls and remembers where the last match ended.
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < source.length) {
    // Saved beforehand because a failed match resets lastIndex to 0, which would spoil the
    // message.
    const position = TOKEN.lastIndex;
    const match = TOKEN.exec(source);
    if (!match) throw new SyntaxError(`Unexpected character at ${position}`);
    const [, number, singleQuoted, doubleQuoted, word] = match;
    const text = singleQuoted ?? doubleQuoted;
    // The test is against undefined so that an empty quoted text still counts. A backslash is
    // dropped and the next character kept, so \n yields the letter n.
    if (text !== undefined) tokens.push({ kind: 'text', value: text.replace(/\\(.)/g, '$1') });
    else tokens.push(number === undefined ? { kind: 'word', value: word ?? '' } : { kind: 'number', value: number });
  }
  return tokens;
}

/**
 * Reads own data properties alone: the length of a text is found, while inherited members and
 * getters give undefined.
 */
function readMember(target: unknown, key: unknown): unknown {
  if (target == null) throw new TypeError(`Nothing to read "${String(key)}" from`);
  return Object.getOwnPropertyDescriptor(Object(target), String(key))?.value as unknown;
}

/**
 * The receiver must be a text, list or date and the name must be in METHODS. A listed name that
 * the receiver lacks, such as startsWith on a list, ends in the same error.
 */
function callMethod(target: unknown, name: string, args: unknown[]): unknown {
  const isKnown = typeof target === 'string' || Array.isArray(target) || target instanceof Date;
  const method = isKnown && METHODS.has(name) ? (Reflect.get(Object(target), name) as unknown) : undefined;
  if (typeof method !== 'function') throw new TypeError(`Unknown method "${name}"`);
  return Reflect.apply(method, target, args);
}

/**
 * Reads a stored predicate, a function of one record such as `(file) => file.stockId > 5`. It is never run as code:
 * only its parameter, comparisons, arithmetic and a few methods that read exist.
 */
export function compilePredicate(code: string): (record: unknown) => boolean {
  const tokens = readTokens(code);
  let position = 0;

  const isNext = (word: string) => tokens[position]?.kind === 'word' && tokens[position]?.value === word;
  const skip = (word: string): boolean => {
    const isFound = isNext(word);
    if (isFound) position++;
    return isFound;
  };
  const expect = (word: string): void => {
    if (!skip(word)) throw new SyntaxError(`Expected "${word}"`);
  };
  const readName = (): string => {
    const token = tokens[position++];
    if (token?.kind !== 'word' || !/^[a-z_$]/i.test(token.value)) throw new SyntaxError('Expected a name');
    return token.value;
  };
  // Accepts an empty list and a trailing comma, but two items without a comma between them throw.
  function readList<T>(end: string, readItem: () => T): T[] {
    const items: T[] = [];
    while (!skip(end)) {
      items.push(readItem());
      if (!isNext(end)) expect(',');
    }
    return items;
  }

  function readOperand(): Expression {
    if (skip('(')) {
      const inner = readChoice();
      expect(')');
      return inner;
    }
    if (skip('[')) {
      const items = readList(']', readChoice);
      return (scope) => items.map((item) => item(scope));
    }
    const token = tokens[position];
    if (token && token.kind !== 'word') {
      position++;
      const value = token.kind === 'number' ? Number(token.value) : token.value;
      return () => value;
    }
    const name = readName();
    if (LITERALS.has(name)) return () => LITERALS.get(name);
    return (scope) => {
      // Own keys alone count, so globals and inherited names such as toString are refused.
      if (!Object.keys(scope).includes(name)) throw new ReferenceError(`Unknown name "${name}"`);
      return scope[name];
    };
  }

  function readMembers(): Expression {
    let target = readOperand();
    for (;;) {
      // The closures below need the value of this round; capturing target, which is reassigned,
      // would make them call themselves without end.
      const owner = target;
      if (skip('[')) {
        const key = readChoice();
        expect(']');
        target = (scope) => readMember(owner(scope), key(scope));
      } else if (skip('.')) {
        const name = readName();
        const args = skip('(') ? readList(')', readChoice) : undefined;
        target = args
          ? (scope) =>
              callMethod(
                owner(scope),
                name,
                args.map((arg) => arg(scope)),
              )
          : (scope) => readMember(owner(scope), name);
      } else {
        return target;
      }
    }
  }

  function readSigned(): Expression {
    // skip moves the position when it succeeds, so find both tests for a sign and consumes it. The
    // recursion below handles repeated signs such as !!x.
    const sign = ['!', '-'].find(skip);
    if (!sign) return readMembers();
    const operand = readSigned();
    return sign === '!' ? (scope) => !operand(scope) : (scope) => -Number(operand(scope));
  }

  // Each level reads its operands from the next, tighter one, and past the last level come signed
  // operands. So 2 + 3 * 4 reads 3 * 4 as the right side of + and gives 14.
  function readOperation(level = 0): Expression {
    const operators = OPERATORS[level];
    if (!operators) return readSigned();
    let result = readOperation(level + 1);
    for (;;) {
      const sign = Object.keys(operators).find(skip);
      const operate = sign && operators[sign];
      if (!operate) return result;
      // Fixes both sides for this round before result is replaced. Looping makes equal operators
      // group to the left: 10 - 4 - 3 becomes (10 - 4) - 3, which is 3.
      const [left, right] = [result, readOperation(level + 1)];
      result = (scope) => operate(left(scope), () => right(scope));
    }
  }

  function readChoice(): Expression {
    const condition = readOperation();
    if (!skip('?')) return condition;
    const whenTrue = readChoice();
    expect(':');
    const whenFalse = readChoice();
    // Both branches were parsed, but just the chosen one is evaluated.
    return (scope) => (condition(scope) ? whenTrue : whenFalse)(scope);
  }

  // A braced parameter such as { stockId } puts each named member into the scope, without renaming
  // or defaults; a plain name puts in the whole record.
  function readParameter(): (record: unknown) => Scope {
    if (skip('{')) {
      const names = readList('}', readName);
      return (record) => Object.fromEntries(names.map((name) => [name, readMember(record, name)]));
    }
    const name = readName();
    return (record) => ({ [name]: record });
  }

  // Accepts a function with or without a name, and an arrow with or without brackets. A block body
  // must consist of a single return.
  const isFunction = skip('function');
  if (isFunction && !isNext('(')) readName();
  const hasBrackets = skip('(');
  const toScope = readParameter();
  if (hasBrackets) expect(')');
  if (!isFunction) expect('=>');
  const hasBlock = skip('{');
  if (hasBlock) expect('return');
  const body = readChoice();
  if (hasBlock) {
    skip(';');
    expect('}');
  }
  skip(';');
  // Leftover tokens are refused, so text after a complete predicate is not silently ignored.
  if (position < tokens.length) throw new SyntaxError('Expected the end');
  return (record) => Boolean(body(toScope(record)));
}
