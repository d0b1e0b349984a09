/*
 * Draws the spouse's part of the debtor form. It keeps no state: `campo` ties the inputs to the
 * debtor's own record, so the spouse is stored as further fields of the debtor and not as a record
 * of its own. FormularioDevedor mounts it only while the marital status calls for a spouse.
 */
import {StyleSheet} from 'react-native';

import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import {maskCpf} from '@/core/texts/masks';
import {FieldRow} from '@/shared/fields/FieldRow';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {CampoTexto} from '../forms/CampoTexto';
import type {Campo} from '../forms/useRegistro';
import {ateDigitos} from '../forms/valores';

/**
 * Built once outside the component, so the field gets the same function at each render.
 */
const mascaraRg = ateDigitos(11);

interface Props {
  campo: (nome: keyof DevedorSolidario) => Campo;
  /**
   * Follows the debtor's country, because the spouse has none of their own. It turns on the CPF
   * mask, whose result such as 529.982.247-25 fills the 14 characters allowed, and it lets the
   * issuing state have 15 characters in place of 3.
   */
  flBrasil: boolean;
}

export const DadosConjuge = ({campo, flBrasil}: Props) => (
  <>
    <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
      Dados do cônjuge
    </SharedTextoH6Component>
    <CampoTexto
      {...campo('nmConjuge')}
      rotulo="Nome do cônjuge *"
      placeholder="Nome do cônjuge"
      maxLength={100}
    />
    <FieldRow>
      <CampoTexto
        {...campo('dsEmailConjuge')}
        rotulo="E-mail do cônjuge *"
        placeholder="E-mail do cônjuge"
        keyboardType="email-address"
        autoCapitalize="none"
        maxLength={100}
      />
      <CampoTexto
        {...campo('dsCpfConjuge')}
        rotulo="CPF do cônjuge *"
        placeholder="CPF do cônjuge"
        mask={flBrasil ? maskCpf : undefined}
        maxLength={14}
      />
    </FieldRow>
    <FieldRow minWidth={200}>
      <CampoTexto
        {...campo('dsRgConjuge')}
        rotulo="RG do cônjuge *"
        placeholder="RG do cônjuge"
        keyboardType="phone-pad"
        mask={mascaraRg}
      />
      <CampoTexto
        {...campo('dsOrgaoExpConjuge')}
        rotulo="Órgão expedidor do cônjuge *"
        placeholder="Órgão expedidor do RG"
        maxLength={15}
      />
    </FieldRow>
    <CampoTexto
      {...campo('dsEstadoExpConjuge')}
      rotulo="Estado expedidor do cônjuge *"
      placeholder="Estado expedidor do RG"
      autoCapitalize="characters"
      maxLength={flBrasil ? 15 : 3}
    />
  </>
);

const styles = StyleSheet.create({titulo: {marginTop: 10, marginBottom: 6}});
