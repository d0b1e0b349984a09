import ts from 'typescript';

export const readApp = (): ts.Program =>
  ts.createProgram(['App/routes.ts'], {
    strict: true,
    skipLibCheck: true,
    jsx: ts.JsxEmit.ReactJSX,
    moduleResolution: ts.ModuleResolutionKind.Bundler,
    module: ts.ModuleKind.ESNext,
  });
