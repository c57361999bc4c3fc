declare module '@react-native/codegen/lib/cli/combine/combine-js-to-schema' {
  type Type = import('../phone/nativeSpecs').Type;
  type Member = NonNullable<Type['properties']>[number];
  type Schema =
    | { type: 'Component'; components: Record<string, { props: Member[] }> }
    | {
        type: 'NativeModule';
        moduleName: string;
        aliasMap: Record<string, Type>;
        spec: { methods: Member[] };
      };
  export function combineSchemasInFileList(
    folders: string[],
    system: string,
    exclude: RegExp | null,
  ): { modules: Record<string, Schema> };
}
