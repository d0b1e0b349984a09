interface Navigator {
  reset(state: {index: number; routes: {name: string; params?: object}[]}): void;
}

/** Replaces the navigator's whole stack with one screen. */
export function simpleDispatchReset(
  navigation: Navigator | null | undefined,
  name: string,
  params?: object,
): void {
  if (!navigation || !name) return;
  navigation.reset({index: 0, routes: [{name, params}]});
}
