import ts from 'typescript';

import {arriveAt, report} from './faults.ts';
import {functionsOf, mayBeMissing} from './linked.ts';

const within = (node: ts.Node): ts.Node[] => [node, ...node.getChildren().flatMap(within)];

/** Compares the type in `requireNativeModule<Type>('Name')` with the functions in the module's Kotlin. */
export function checkNativeCalls(app: ts.Program): void {
  const checker = app.getTypeChecker();
  const files = app.getSourceFiles().filter(({text}) => text.includes('NativeModule<'));
  for (const call of files.flatMap(within).filter(ts.isCallExpression)) {
    const [type, name] = [call.typeArguments?.[0], call.arguments[0]];
    if (!type || !/^require(Optional)?NativeModule$/.test(call.expression.getText())) continue;
    compare((name as ts.StringLiteral).text, checker.getTypeFromTypeNode(type));
  }
}

function compare(module: string, type: ts.Type) {
  const functions = functionsOf(module);
  if (!functions && mayBeMissing(module)) return;
  arriveAt(`Native module ${module}`);
  if (!functions) return report('No module of this name is registered (expo-module.config.json)');
  for (const {name} of type.getProperties())
    if (!functions.includes(name)) report(`The app calls ${name}, which its Kotlin doesn't have`);
}
