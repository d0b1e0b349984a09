/*
 * Shows buttons, checkboxes, chips, radios and icons that can be tried out. Shared state makes a
 * press visible: the counter in the first button's label also rises for presses elsewhere on the
 * page, and one checked flag drives several controls. The page scrolls by itself rather than
 * through Pagina, since the floating button has to receive the scroll events and stand outside the
 * scrolled content.
 */
import {useRef, useState} from 'react';
import {ScrollView, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {SharedFabComponent, type SharedFabHandle} from '@/shared/buttons/SharedFabComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedRadioComponent} from '@/shared/buttons/SharedRadioComponent';
import {SharedRadioGroupComponent} from '@/shared/buttons/SharedRadioGroupComponent';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {Exemplo} from '../Exemplo';

/**
 * as const keeps 'row' and 'wrap' as literal types; as plain strings they wouldn't fit the style
 * type.
 */
const ROW = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12} as const;
/**
 * The filters state holds these ids, so its starting value 'aberto' has to be one of them.
 */
const FILTERS = [
  {id: 'aberto', dsChip: 'Em Aberto', color: Colors.havelockBlue},
  {id: 'vencido', dsChip: 'Vencido', color: Colors.carnation},
  {id: 'pago', dsChip: 'Pagamentos', color: Colors.green},
];
/**
 * type is what onExtrairKey returns and what the key state stores. The long middle text shows an
 * option that may need more than one line.
 */
const PAYMENTS = [
  {type: 'A', text: 'À vista, com 5% de desconto'},
  {type: 'B', text: 'Em 3 parcelas sem juros, a primeira no ato da contratação e as outras no dia 10'},
  {type: 'C', text: 'Em 12 parcelas'},
];

export default function ButtonsPage() {
  const {colors} = useTemaService();
  // null until the button is mounted, hence the optional call in onScroll. The events go straight
  // to the handle without changing this page's state, so scrolling alone doesn't render the page
  // again.
  const fab = useRef<SharedFabHandle>(null);
  const [presses, setPresses] = useState(0);
  // Shared by the first checkbox, the one in a container and the single radio. "Ao contrário"
  // shows the opposite and doesn't change it, since its press only raises the counter.
  const [checked, setChecked] = useState(true);
  const [filters, setFilters] = useState(['aberto']);
  // 'B' marks the middle payment at the start. Later choices come back through onValueChange and
  // appear after "Escolhida".
  const [key, setKey] = useState('B');
  // The updater form counts from the latest value, so presses handled before the next render add
  // up: two of them turn 3 into 5.
  const press = () => setPresses(count => count + 1);
  // Builds a new array either way, because React skips the render when it gets the same one back.
  // From ['aberto'], 'pago' gives ['aberto', 'pago'], and 'aberto' then leaves ['pago'].
  const toggleFiltro = (id: string) =>
    setFilters(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));

  // The floating button comes after the ScrollView in the same view, so it doesn't scroll away.
  // The bottom padding of 96, against 16 on the other sides, leaves room for it below the last
  // example.
  return (
    <View style={{flex: 1}}>
      <ScrollView
        onScroll={event => fab.current?.onScroll(event)}
        scrollEventThrottle={16}
        contentContainerStyle={{padding: 16, paddingBottom: 96, gap: 24}}>
        <Exemplo titulo="Botões">
          <View style={ROW}>
            <SharedButtonComponent onPress={press}>{`Confirmar (${presses})`}</SharedButtonComponent>
            <SharedButtonComponent mode="outlined" icon="download" onPress={press}>
              Baixar
            </SharedButtonComponent>
            <SharedButtonComponent mode="text" onPress={press}>
              Cancelar
            </SharedButtonComponent>
            <SharedButtonComponent loading onPress={press}>
              Enviando
            </SharedButtonComponent>
            <SharedButtonComponent disabled>Indisponível</SharedButtonComponent>
            <SharedButtonComponent mode="outlined" disabled>
              Indisponível
            </SharedButtonComponent>
          </View>
          <SharedButtonComponent icon="file-document" onPress={press}>
            Solicitar segunda via do contrato de prestação de serviços educacionais
          </SharedButtonComponent>
        </Exemplo>
        <Exemplo titulo="Área de toque">
          <TouchableDebounce onPress={press}>
            <SharedTextoSpanComponent>Esmaece ao toque</SharedTextoSpanComponent>
          </TouchableDebounce>
          <TouchableDebounce type="Highlight" underlayColor={colors.surfaceVariant} onPress={press}>
            <SharedTextoSpanComponent>Muda o fundo ao toque</SharedTextoSpanComponent>
          </TouchableDebounce>
        </Exemplo>
        <Exemplo titulo="Alternância">
          <SharedToggleComponent vlBadgePrimario={3} />
          <SharedToggleComponent
            defaultIndexSelected={1}
            dsLabelPrimario="Notificações"
            dsLabelSecundario={'Atividades\npendentes'}
            vlBadgeSecundario={12}
          />
        </Exemplo>
        <Exemplo titulo="Caixas de seleção">
          <View style={ROW}>
            <SharedCheckboxComponent
              status={checked}
              accessibilityLabel="Sozinha"
              onPress={() => setChecked(!checked)}
            />
            <SharedCheckboxComponent status={!checked} accessibilityLabel="Ao contrário" onPress={press} />
          </View>
          <SharedCheckboxComponent
            flUsarContainer
            status={checked}
            dsCheckbox="Li e aceito os termos do contrato de prestação de serviços educacionais"
            onPress={() => setChecked(!checked)}
          />
        </Exemplo>
        <Exemplo titulo="Filtros">
          <View style={ROW}>
            {FILTERS.map(({id, dsChip, color}) => (
              <SharedCheckboxChipComponent
                key={id}
                dsChip={dsChip}
                selectedColor={color}
                flAtivo={filters.includes(id)}
                filterId={id}
                toggleFiltro={toggleFiltro}
              />
            ))}
          </View>
        </Exemplo>
        <Exemplo titulo="Opções">
          <SharedRadioComponent status={checked} onPress={() => setChecked(!checked)}>
            <SharedTextoSpanComponent>Sozinha</SharedTextoSpanComponent>
          </SharedRadioComponent>
          <SharedRadioGroupComponent
            opcoes={PAYMENTS}
            defaultValue={key}
            onExtrairKey={({type}) => type}
            onValueChange={setKey}
            renderItem={({text}) => <SharedTextoSpanComponent>{text}</SharedTextoSpanComponent>}
            flRenderizarSeparador
          />
          <SharedTextoCaptionComponent>{`Escolhida: ${key}`}</SharedTextoCaptionComponent>
        </Exemplo>
        <Exemplo titulo="Ícones">
          <View style={ROW}>
            <SharedIconComponent name="home" />
            <SharedIconComponent name="cash-check" type="MaterialCommunityIcons" size={32} />
            <SharedIconComponent name="check" color={Colors.apple} size={48} />
          </View>
        </Exemplo>
      </ScrollView>
      <SharedFabComponent ref={fab} onPress={press} />
    </View>
  );
}
