import ts from 'typescript';

/** Reads the app's source code with the TypeScript compiler, so that the check can ask for types. */
export const readApp = (): ts.Program =>
  ts.createProgram(['App/routes.ts'], {
    strict: true,
    skipLibCheck: true,
    jsx: ts.JsxEmit.ReactJSX,
    moduleResolution: ts.ModuleResolutionKind.Bundler,
    module: ts.ModuleKind.ESNext,
  });
