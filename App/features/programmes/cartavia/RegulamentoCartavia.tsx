/*
 * Shows an underlined text that opens the programme's rules, whose address comes from the app's
 * settings. It takes no props, so any part of the programme can place it.
 */
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';

export const RegulamentoCartavia = () => (
  <TouchableDebounce onPress={() => void links.open(EnvironmentConfig.regulamentoCartaviaURL)}>
    <SharedTextoCaptionComponent style={{textDecorationLine: 'underline'}}>
      Para maiores informações, consulte o regulamento clicando aqui!
    </SharedTextoCaptionComponent>
  </TouchableDebounce>
);
