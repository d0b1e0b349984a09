/** Some of the university's lists write "19:00", others "19:00:00". Leaves any other text as it is. */
export const horaEMinuto = (hora: string | number | null | undefined): string =>
  String(hora ?? '').replace(/^0?(\d+:\d\d)(:.*)?$/, '$1');
