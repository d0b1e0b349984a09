/*
 * Shows the step list with three steps, with one and with none, then the success mark in its
 * default look and with a size and colour of its own. The three steps differ on purpose in their
 * optional fields: only the first has a link, only the second names an icon set, and the last two
 * set a colour.
 */
import {useState} from 'react';

import {SharedEtapasComponent} from '@/shared/steps/SharedEtapasComponent';
import {SharedSucessoCheckComponent} from '@/shared/steps/SharedSucessoCheckComponent';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

export default function StepsPage() {
  // Counts the presses on the first step's link and appears in the link's own text, so a working
  // press can be seen: after two presses it reads "Ver regulamento (2)".
  const [opened, setOpened] = useState(0);
  return (
    <Pagina>
      <Exemplo titulo="Etapas">
        <SharedEtapasComponent
          titulo="Passo a passo"
          etapas={[
            {
              etapa: 'Indique um amigo',
              descricao: 'Envie o seu código para quem ainda não estuda com a gente.',
              icone: 'account-plus',
              link: {texto: `Ver regulamento (${opened})`, onPress: () => setOpened(opened + 1)},
            },
            {
              etapa: 'Acompanhe a matrícula',
              descricao:
                'Assim que a matrícula for confirmada, o seu amigo aparece na lista de indicações com a data e o valor do seu prêmio. Isso pode levar até dez dias úteis depois do pagamento da primeira mensalidade.',
              icone: 'event-available',
              tipoIcone: 'MaterialIcons',
              cor: '#F45853',
            },
            {etapa: 'Receba o prêmio', descricao: 'Por Pix, no dia 10.', icone: 'cash-check', cor: 'outline'},
          ]}
        />
      </Exemplo>
      <Exemplo titulo="Uma etapa">
        <SharedEtapasComponent
          titulo="Só isto"
          etapas={[{etapa: 'Assine o contrato', descricao: 'Com o código recebido.', icone: 'draw'}]}
        />
      </Exemplo>
      <Exemplo titulo="Sem etapas">
        <SharedEtapasComponent titulo="Em breve" />
      </Exemplo>
      <Exemplo titulo="Marca de sucesso">
        <SharedSucessoCheckComponent />
        <SharedSucessoCheckComponent tamanho={64} cor="#005387" />
      </Exemplo>
    </Pagina>
  );
}
