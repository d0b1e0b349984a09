/*
 * Turns the kind of app bar that a route asks for into options for the stack navigator. The kind
 * fixes the look once, whereas title and custom buttons are read from the route's params whenever
 * the header renders.
 */
import type {StackHeaderProps, StackNavigationOptions} from '@react-navigation/stack';

import type {FrameParams} from '@/core/navigation/routeTypes';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';
import type {AppBarKind} from '../RouteRow';
import {HeaderComponent, type HeaderComponentProps} from './HeaderComponent';

type HeaderOptions = Pick<
  HeaderComponentProps,
  'flExibirAvatar' | 'flExibirBotoes' | 'flHeaderAzul' | 'flExibirBotaoSairApp'
>;

/**
 * The `Record` type demands an entry for each new kind. An empty entry keeps the defaults of
 * `HeaderComponent`.
 */
const kinds: Record<Exclude<AppBarKind, 'none'>, HeaderOptions> = {
  standard: {},
  noButtons: {flExibirBotoes: false},
  exit: {flExibirBotoes: false, flExibirBotaoSairApp: true},
  avatar: {flExibirAvatar: true},
  avatarCello: {flExibirAvatar: true, flHeaderAzul: true},
};

export function navigationOptionsCustomHeader(kind: AppBarKind): StackNavigationOptions {
  if (kind === 'none') return {headerShown: false};
  // Taken out because the route can also switch the buttons off: `standard` gives true here, but
  // `flOrigemRegraAcesso` still hides them.
  const {flExibirBotoes = true, ...options} = kinds[kind];
  function header({route, back}: StackHeaderProps) {
    // A route opened without params has undefined here.
    const {appBar, flOrigemRegraAcesso}: FrameParams = route.params ?? {};
    return (
      <HeaderComponent
        {...options}
        // `back` is the screen below. The home screen has none, even while another screen slides in over it.
        flExibirVoltar={back !== undefined}
        flExibirBotoes={flExibirBotoes && !flOrigemRegraAcesso}
        customHeaderRight={appBar?.headerRight && <ErrorBoundary>{appBar.headerRight}</ErrorBoundary>}
        title={appBar?.title}
      />
    );
  }
  return {headerShown: true, header};
}
