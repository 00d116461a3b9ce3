/**
 * The React Compiler knows hooks by their names. It takes `useUserStore.use.token()` for a plain function and calls it at
 * the first render only, so the component stops following the store and React loses count of its hooks. Written out as
 * `useUserStore((state) => state.token)` it is seen as the hook that it is.
 */
const writeOutStoreHooks = ({ types: t }) => {
  const visitor = {
    CallExpression(path) {
      const { callee, arguments: args } = path.node;
      if (args.length > 0 || !t.isMemberExpression(callee, { computed: false })) return;
      const { object, property } = callee;
      if (!t.isMemberExpression(object, { computed: false }) || !t.isIdentifier(object.property, { name: 'use' }))
        return;
      if (!t.isIdentifier(object.object) || !/^use[A-Z]/.test(object.object.name)) return;
      const state = t.identifier('state');
      const field = t.arrowFunctionExpression([state], t.memberExpression(state, property));
      path.replaceWith(t.callExpression(object.object, [field]));
    },
  };
  // The compiler rewrites each module as soon as it enters it, so this has to be through by then.
  return { name: 'write-out-store-hooks', visitor: { Program: (path) => path.traverse(visitor) } };
};

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [[require('expo/internal/babel-preset'), isWeb ? { worklets: false, reanimated: false } : {}]],
    // Phones run animations from their text. A browser has no use for it, and would read it at every start.
    plugins: [writeOutStoreHooks, ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [])],
  };
};
