// A plugin of graphql-codegen: writes each fragment and operation as text, and the hooks that send the operations.
import { print, visit } from 'graphql';

const upperFirst = (text) => text[0].toUpperCase() + text.slice(1);
const fragmentDoc = (name) => `${name}FragmentDoc`;

function spreadsOf(definition) {
  const names = [];
  visit(definition, { FragmentSpread: ({ name }) => void names.push(name.value) });
  return names;
}

/** Every fragment that the definition needs: depth first, each once, at its first use. */
function neededFragments(definition, fragments, needed = new Set()) {
  for (const name of spreadsOf(definition)) {
    if (needed.has(name)) continue;
    needed.add(name);
    neededFragments(fragments.get(name), fragments, needed);
  }
  return [...needed];
}

function writeOperation(operation, fragments) {
  const name = operation.name.value;
  const title = upperFirst(name);
  const kind = upperFirst(operation.operation);
  const types = `<${title}${kind}, ${title}${kind}Variables>`;
  const texts = [print(operation), ...neededFragments(operation, fragments).map((it) => `\${${fragmentDoc(it)}}`)];
  const requiresVariables = operation.variableDefinitions.some(({ type }) => type.kind === 'NonNullType');
  const argument = `{ name: '${name}', document: ${title}Document${requiresVariables && kind === 'Query' ? ', requiresVariables: true' : ''} }`;

  const hooks = [`export const use${title}${kind} = create${kind}Hook${types}(${argument});`];
  if (kind === 'Query') {
    hooks.push(`export const useInfinite${title}Query = createInfiniteQueryHook${types}(${argument});`);
  }
  return [`export const ${title}Document = \`${texts.join('\n')}\`;`, ...hooks].join('\n\n');
}

export function plugin(_schema, files) {
  const definitions = files.flatMap(({ document }) => document.definitions);
  const fragments = new Map(
    definitions.filter(({ kind }) => kind === 'FragmentDefinition').map((it) => [it.name.value, it]),
  );
  const operations = definitions.filter(({ kind }) => kind === 'OperationDefinition');
  return {
    prepend: ["import { createInfiniteQueryHook, createMutationHook, createQueryHook } from './createHooks';"],
    content: [
      ...[...fragments].map(([name, it]) => `export const ${fragmentDoc(name)} = \`${print(it)}\`;`),
      ...operations.map((it) => writeOperation(it, fragments)),
    ].join('\n\n'),
  };
}
