type Operator = '+' | '-' | '*' | '/';

export type ExpressionTree =
  | { kind: 'number'; value: number }
  | { kind: 'text'; value: string }
  | { kind: 'name'; name: string }
  | { kind: 'call'; name: string; args: ExpressionTree[] }
  | { kind: 'negation'; operand: ExpressionTree }
  | { kind: 'operation'; operator: Operator; left: ExpressionTree; right: ExpressionTree };

export interface ExpressionContext {
  values?: Readonly<Record<string, number>>;
  /** Found in any letter case; texts reach them as texts. */
  functions?: Readonly<Record<string, (...args: never[]) => number>>;
}

const TOKEN = /\s*(?:(\d+\.?\d*(?:e[+-]?\d+)?|\.\d+(?:e[+-]?\d+)?)|([a-z_$][\w$]*)|"([^"]*)"|'([^']*)'|([-+*/(),]))/iy;
const PRECEDENCE: Partial<Record<string, number>> = { '+': 1, '-': 1, '*': 2, '/': 2 };
/** Deeper nesting than any formula has; without a limit a hostile one could exhaust the stack. */
const MAX_DEPTH = 200;

type Token =
  | Extract<ExpressionTree, { kind: 'number' | 'text' }>
  | { kind: 'name'; value: string }
  | { kind: 'sign'; value: string };

function toToken([, number, name, doubleQuoted, singleQuoted, sign]: RegExpExecArray): Token {
  if (number !== undefined) return { kind: 'number', value: Number(number) };
  if (name !== undefined) return { kind: 'name', value: name };
  if (sign !== undefined) return { kind: 'sign', value: sign };
  return { kind: 'text', value: doubleQuoted ?? singleQuoted ?? '' };
}

function readTokens(text: string): Token[] {
  const tokens: Token[] = [];
  const source = text.trimEnd();
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < source.length) {
    const position = TOKEN.lastIndex;
    const match = TOKEN.exec(source);
    if (!match) throw new SyntaxError(`Unexpected character at ${position}`);
    tokens.push(toToken(match));
  }
  return tokens;
}

/** Reads an arithmetic formula; formulas come from other users, so nothing of them is ever run as code. */
export function parse(text: string): ExpressionTree {
  const tokens = readTokens(text);
  let position = 0;
  let depth = 0;

  const isNext = (sign: string): boolean => {
    const token = tokens[position];
    return token?.kind === 'sign' && token.value === sign;
  };
  const skip = (sign: string): boolean => {
    if (!isNext(sign)) return false;
    position++;
    return true;
  };
  const expect = (sign: string): void => {
    if (!skip(sign)) throw new SyntaxError(`Expected "${sign}"`);
  };

  function parseArguments(): ExpressionTree[] {
    if (skip(')')) return [];
    const args = [parseOperation(0)];
    while (skip(',')) args.push(parseOperation(0));
    expect(')');
    return args;
  }

  function parseOperand(): ExpressionTree {
    if (skip('-')) return { kind: 'negation', operand: parseNested(parseOperand) };
    if (skip('+')) return parseNested(parseOperand);
    if (skip('(')) {
      const inner = parseOperation(0);
      expect(')');
      return inner;
    }
    const token = tokens[position++];
    if (!token || token.kind === 'sign') throw new SyntaxError(`Unexpected ${token ? `"${token.value}"` : 'end'}`);
    if (token.kind !== 'name') return token;
    return skip('(')
      ? { kind: 'call', name: token.value, args: parseArguments() }
      : { kind: 'name', name: token.value };
  }

  function parseNested(read: () => ExpressionTree): ExpressionTree {
    if (++depth > MAX_DEPTH) throw new SyntaxError('Too many levels');
    const tree = read();
    depth--;
    return tree;
  }

  function parseOperation(minPrecedence: number): ExpressionTree {
    return parseNested(() => {
      let left = parseOperand();
      for (;;) {
        const operator = String(tokens[position]?.value);
        const precedence = tokens[position]?.kind === 'sign' ? PRECEDENCE[operator] : undefined;
        if (precedence === undefined || precedence <= minPrecedence) return left;
        position++;
        left = { kind: 'operation', operator: operator as Operator, left, right: parseOperation(precedence) };
      }
    });
  }

  const tree = parseOperation(0);
  if (position < tokens.length) throw new SyntaxError('Expected an operator');
  return tree;
}

const hasOwn = (record: object, key: string): boolean => Object.prototype.hasOwnProperty.call(record, key);

function toNumber(value: number | string): number {
  if (typeof value === 'string') throw new TypeError('A text is no number');
  return value;
}

/** Computes a tree; fails on names that the context doesn't hold. Dividing by zero gives an infinite number. */
export function evaluate(tree: ExpressionTree, { values = {}, functions = {} }: ExpressionContext = {}): number {
  const functionNames = new Map(Object.keys(functions).map((name) => [name.toLowerCase(), name]));

  function compute(node: ExpressionTree): number | string {
    switch (node.kind) {
      case 'number':
      case 'text':
        return node.value;
      case 'name':
        if (!hasOwn(values, node.name)) throw new ReferenceError(`Unknown name "${node.name}"`);
        return values[node.name] as number;
      case 'call': {
        const call = functions[functionNames.get(node.name.toLowerCase()) ?? ''];
        if (!call) throw new ReferenceError(`Unknown function "${node.name}"`);
        return call(...(node.args.map(compute) as never[]));
      }
      case 'negation':
        return -toNumber(compute(node.operand));
      case 'operation': {
        const [left, right] = [toNumber(compute(node.left)), toNumber(compute(node.right))];
        if (node.operator === '+') return left + right;
        if (node.operator === '-') return left - right;
        return node.operator === '*' ? left * right : left / right;
      }
    }
  }

  return toNumber(compute(tree));
}
