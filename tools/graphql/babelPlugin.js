const { moduleNameOf } = require('./moduleName');

/**
 * Puts the generated module of an operation in the place of its text. Only the module's name is worked out here, so
 * that a file's own text decides over its transformed copy in the caches of Metro and Jest.
 */
module.exports = ({ template, types }) => {
  const load = template.expression('require(PATH).document');
  return {
    name: 'graphql-documents',
    visitor: {
      CallExpression(path, { filename = '' }) {
        if (!path.get('callee').isIdentifier({ name: 'graphql' })) return;
        const [, catalogue] = /\.(federated|content)\.ts$/.exec(filename) ?? [];
        if (!catalogue) return;
        const text = path.node.arguments[0]?.quasis?.[0]?.value.cooked;
        if (text === undefined) throw path.buildCodeFrameError('graphql(…) takes a plain template text');
        const module = `@/shared/api/${catalogue}/generated/documents/${moduleNameOf(text)}`;
        path.replaceWith(load({ PATH: types.stringLiteral(module) }));
      },
    },
  };
};
