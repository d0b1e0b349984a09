import type {Endpoint} from './endpoints.ts';

export interface Route {
  verb: string;
  /** The name of the endpoint: the method of the app's client, or "VERB /path" if there is no such method. */
  name: string;
  segments: RegExp[];
  /**
   * Tells how precisely the route describes its path, with one digit for each segment: 2 for a fixed text, 1 for a
   * text that contains values, 0 for a single value.
   */
  rank: string;
  queryNames: string[];
}

export interface Match {
  route: Route;
  path: string;
  params: Record<string, string>;
}

/**
 * Makes the routes of an endpoint. A path with an optional part, such as "[/{semana}]", gives two: one without and
 * one with it.
 */
export function routesOf(name: string, {verb, path}: Pick<Endpoint, 'path'> & {verb: string}): Route[] {
  const [, pathname, query = ''] = /^([^?]*?)(?:\[?\?(.*))?$/.exec(path) ?? [];
  const optional = /\[(.*?)\]/.exec(pathname);
  const forms = optional ? ['', optional[1]].map(piece => pathname.replace(optional[0], piece)) : [pathname];
  const queryNames = [...query.replace(/\[.*?\]/g, '').matchAll(/([^&=]+)=/g)].map(([, key]) => key);
  return forms.map(form => {
    const segments = form.split('/').slice(1);
    return {verb, name, segments: segments.map(pattern), rank: segments.map(rank).join(''), queryNames};
  });
}

/**
 * Finds the routes that match a request. If several do:
 *
 * 1. A route with a fixed text in a segment wins over one that has a value there.
 * 2. Of the remaining routes, those win whose query parameters all occur in the request.
 *
 * Several endpoints can have the same path, so more than one route may be left.
 */
export function match(routes: Route[], verb: string, pathname: string, query: URLSearchParams): Match[] {
  const segments = pathname.split('/').slice(1).map(decode);
  const found = routes.flatMap(route => {
    if (route.verb !== verb || route.segments.length !== segments.length) return [];
    const params: Record<string, string> = {};
    for (const [index, segment] of route.segments.entries()) {
      const values = segment.exec(segments[index]);
      if (!values) return [];
      Object.assign(params, values.groups);
    }
    const named = route.queryNames.every(name => query.has(name)) ? 1 + route.queryNames.length : 0;
    return [{route, path: pathname, params, order: route.rank + named}];
  });
  const best = found.reduce((top, {order}) => (order > top ? order : top), '');
  return found.filter(({order}) => order === best);
}

/**
 * Tests name requests by a part of their path, such as "/token/renew". This function tells whether such a part
 * (`piece`) can occur in a path of this route. It compares whole segments only. At least one of them must match a
 * fixed text in the route, because a segment that stands for a value, such as "{id}", would match any text.
 */
export function canHold(backEnd: string, route: Route, piece: string): boolean {
  const segments = [pattern(backEnd, 0, [backEnd]), ...route.segments];
  const isFixed = (index: number) => index === 0 || route.rank[index - 1] !== '0';
  const wanted = piece
    .replace(/^\/|\?.*/g, '')
    .split('/')
    .map(decode);
  // If `piece` ends with a slash, at least one more segment must follow in the route.
  const more = wanted.at(-1) ? 0 : 1;
  const texts = wanted.slice(0, wanted.length - more);
  return segments.some(
    (_, start) =>
      start + wanted.length <= segments.length &&
      texts.every((text, index) => segments[start + index].test(text)) &&
      texts.some((text, index) => isFixed(start + index)),
  );
}

const rank = (segment: string) => (!segment.includes('{') ? 2 : /^\{\w+\}$/.test(segment) ? 0 : 1);

/**
 * Makes the regular expression for a segment of a path. The last segment may be empty if it stands for a value,
 * because the app sends the slash before the value even if the value is missing.
 */
const pattern = (segment: string, index: number, {length}: string[]) => {
  const fixed = decode(segment).replace(/[.*+?^$()|\\[\]]/g, '\\$&');
  const value = index === length - 1 && rank(segment) === 0 ? '.*' : '.+';
  return new RegExp(`^${fixed.replace(/\{(\w+)\}/g, `(?<$1>${value})`)}$`, 's');
};

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
