const { moduleNameOf } = require('./moduleName');

/**
 * Replaces the text of an operation by an import of its generated module. Only the module's name is computed here, so
 * that the transform depends on the file's own text alone, which Metro and Jest use as cache key.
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
