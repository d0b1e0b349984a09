import ts from 'typescript';

/** The app with its types, as the compiler reads it. */
export const readApp = (): ts.Program =>
  ts.createProgram(['App/routes.ts'], {
    strict: true,
    skipLibCheck: true,
    jsx: ts.JsxEmit.ReactJSX,
    moduleResolution: ts.ModuleResolutionKind.Bundler,
    module: ts.ModuleKind.ESNext,
  });
