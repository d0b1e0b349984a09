/**
 * Makes one screen the navigator's whole history; without a navigator or a name nothing happens.
 */
interface Navigator {
  reset(state: {index: number; routes: {name: string; params?: object}[]}): void;
}

export function simpleDispatchReset(
  navigation: Navigator | null | undefined,
  name: string,
  params?: object,
): void {
  if (!navigation || !name) return;
  navigation.reset({index: 0, routes: [{name, params}]});
}
