import type { CodegenConfig } from '@graphql-codegen/cli';

const CONTRACT = 'packages/core-api/src/contract';

const config: CodegenConfig = {
  schema: `${CONTRACT}/schema.graphql`,
  documents: `${CONTRACT}/{fragments,operations}/*.graphql`,
  generates: {
    [`${CONTRACT}/generated.ts`]: {
      plugins: ['typescript', 'typescript-operations', 'tools/codegen-hooks.mjs'],
      config: {
        enumsAsConst: true,
        inlineFragmentTypes: 'combine',
        onlyOperationTypes: true,
        skipTypename: true,
        scalars: { Uuid: 'string', JSONString: 'string', JSON: 'unknown' },
      },
    },
  },
};

export default config;
