import ts from 'typescript';

import type {RouteName} from '../../App/core/navigation/routeTypes.ts';

/** Those that open without parameters, according to the types of the routes. */
export function openScreens(app: ts.Program): RouteName[] {
  const checker = app.getTypeChecker();
  const navigation = checker.resolveName('ReactNavigation', undefined, ts.SymbolFlags.Namespace, false);
  const routes = navigation?.exports?.get(ts.escapeLeadingUnderscores('RootParamList'));
  if (!routes) throw new Error('The features declare no routes');
  return checker
    .getDeclaredTypeOfSymbol(routes)
    .getProperties()
    .filter(route => checker.isTypeAssignableTo(checker.getUndefinedType(), checker.getTypeOfSymbol(route)))
    .map(({name}) => name as RouteName);
}
