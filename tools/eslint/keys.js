/**
 * Returns the keys that an expression in the code or in a template may result in. In a key, "*" stands for a part that is only known when
 * the code runs. `services` knows the constants in the code.
 */
export function keysOf(node, services) {
  const either = (...parts) => parts.flatMap((part) => keysOf(part, services));
  const joined = (parts) => parts.reduce((starts, part) => starts.flatMap((start) => either(part).map((end) => start + end)), ['']);
  switch (node.type) {
    case 'Literal':
    case 'LiteralPrimitive':
      return [`${node.value ?? ''}`];
    case 'TemplateElement':
      return [node.value.cooked];
    case 'TemplateLiteralElement':
      return [node.text];
    case 'TemplateLiteral':
      return joined((node.quasis ?? node.elements).flatMap((text, at) => [text, ...node.expressions.slice(at, at + 1)]));
    case 'BinaryExpression':
    case 'Binary':
      if ((node.operator ?? node.operation) === '+') return joined([node.left, node.right]);
      break;
    case 'ConditionalExpression':
      return either(node.consequent, node.alternate);
    case 'Conditional':
      return either(node.trueExp, node.falseExp);
    case 'ASTWithSource':
    case 'ParenthesizedExpression':
      return either(node.ast ?? node.expression);
  }
  const constant = services?.getTypeAtLocation?.(node).value;
  return [typeof constant === 'string' ? constant : '*'];
}

/** Returns whether a list has a key, in which "*" stands for anything. `start` and `end` tell what may surround the key. */
export function hasKey(keys, key, start = '^', end = '$') {
  const pattern = new RegExp(start + key.replace(/[^\w*]/g, '\\$&').replaceAll('*', '.*') + end);
  return keys.some((each) => pattern.test(each));
}
