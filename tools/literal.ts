import type { Node } from '@babel/types';

/** The value of a string literal, or of a concatenation of literals. */
export function literal(node: Node | null | undefined): string | undefined {
  if (node?.type === 'JSXExpressionContainer') return literal(node.expression);
  if (node?.type === 'StringLiteral') return node.value;
  if (node?.type === 'TemplateLiteral' && node.expressions.length === 0)
    return node.quasis[0]?.value.cooked ?? undefined;
  if (node?.type !== 'BinaryExpression' || node.operator !== '+') return undefined;
  const [left, right] = [literal(node.left), literal(node.right)];
  return left === undefined || right === undefined ? undefined : left + right;
}
