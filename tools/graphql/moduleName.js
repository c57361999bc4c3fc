/** The module that holds the document of a GraphQL text, by the text's first definition: `query.GetAppConfig`. */
exports.moduleNameOf = (text) => {
  const [, kind, name] = /^\s*(query|mutation|subscription|fragment)\s+(\w+)/.exec(text) ?? [];
  if (!name) throw new Error(`A GraphQL text begins with its kind and name: ${text.trim().slice(0, 60)}`);
  return `${kind}.${name}`;
};
