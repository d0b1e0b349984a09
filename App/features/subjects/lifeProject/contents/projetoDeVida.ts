import {LogotipoProjetoDeVida} from '@/Assets/Graphics/Images/projetoDeVida/LogotipoProjetoDeVida';
import {TrilhaProjetoDeVida} from '@/Assets/Graphics/Images/projetoDeVida/TrilhaProjetoDeVida';
import {AliadosComponent} from '../allies/AliadosComponent';
import {SelfieComponent} from '../photos/SelfieComponent';
import type {SecaoVyra} from './BlocoConteudoVyra';
import {getLinkVyra} from './getLinkVyra';
import {atividades} from './partesComuns';

/** STAND-INS: the university's own lessons and videos have to replace these texts and video numbers. */
export const projetoDeVida: readonly SecaoVyra[] = [
  {
    dsTitulo: '1. Apresentação',
    imagemSuperior: LogotipoProjetoDeVida,
    dsTexto:
      'Boas-vindas ao Projeto de Vida! Nesta disciplina você vai olhar para os seus sonhos, entender onde está hoje e decidir os próximos passos.\n\nAssista aos vídeos na ordem da trilha e tenha um caderno por perto: as anotações de cada etapa serão usadas na seguinte.',
    cdLink: getLinkVyra(51010, 'PV51_APRESENTACAO'),
    imagemInferior: TrilhaProjetoDeVida,
  },
  {
    dsTitulo: '2. Projeto de Vida - Atividade Avaliativa',
    flDestacar: true,
    data: [
      {
        dsTitulo: 'O que é um projeto de vida?',
        dsTexto:
          'Um projeto de vida é a resposta, por escrito, a três perguntas: quem eu sou, aonde quero chegar e o que farei para isso. Ele não prevê o futuro nem fica pronto de uma vez. Serve para que as escolhas de cada semana apontem para o mesmo lado.',
        cdLink: getLinkVyra(51021, 'PV51_O_QUE_E'),
      },
      {
        dsTitulo: 'A força dos sonhos',
        dsTexto:
          'Todo projeto começa por um sonho, mas sonho e meta são coisas diferentes. O sonho diz o que importa para você; a meta diz quanto, como e até quando. Liste cinco sonhos sem julgá-los e marque os dois que mais o animam a levantar cedo.',
        cdLink: getLinkVyra(51022, 'PV51_SONHOS'),
      },
      {
        dsTitulo: 'Cartaz dos Sonhos',
        dsTexto:
          'Crie um cartaz com imagens e palavras que representem os seus sonhos. Pode ser uma colagem fotografada ou uma arte feita no celular.\n\nPara enviar:\n• abra a atividade abaixo;\n• anexe a imagem do cartaz como resposta;\n• toque em responder e, depois, em finalizar.',
        ...atividades('VORTENAPRAXA'),
      },
    ],
  },
  {
    dsTitulo: '3. Estado atual e estado desejado',
    data: [
      {
        dsTitulo: 'Da partida à chegada',
        dsTexto:
          'O estado atual é o retrato honesto de hoje: tempo, dinheiro, saúde, estudos e relações. O estado desejado é o mesmo retrato daqui a alguns anos. A distância entre os dois não é um defeito: é o caminho que o seu projeto vai percorrer.',
        cdLink: getLinkVyra(51031, 'PV51_ESTADO_ATUAL_DESEJADO'),
      },
    ],
  },
  {
    dsTitulo: '4. Equilibrando os pilares da vida',
    data: [
      {
        dsTexto:
          'Saúde, família, trabalho, estudos, finanças, lazer e espiritualidade sustentam a vida como pilares sustentam uma casa. Dê a cada um deles uma nota de 0 a 10. Comece pelo pilar cuja melhora ajudaria todos os outros, que nem sempre é o de menor nota.',
        cdLink: getLinkVyra(51041, 'PV51_PILARES'),
      },
      {
        dsTitulo: 'Meus aliados',
        dsTexto:
          'Ninguém realiza um projeto sozinho. Aliados são as pessoas que torcem por você, cobram com carinho e ajudam quando o cansaço chega. Pense em quem ocupa esse lugar na sua vida, conte a essa pessoa o seu objetivo e registre o contato dela abaixo.',
        cdLink: getLinkVyra(51042, 'PV51_ALIADOS'),
        componente: AliadosComponent,
      },
    ],
  },
  {
    dsTitulo: '5. Espiritualidade e fé como valores pessoais',
    data: [
      {
        dsTitulo: 'O que dá sentido',
        dsTexto:
          'Espiritualidade é aquilo que dá sentido aos seus dias, com ou sem religião. Ela aparece nos valores dos quais você não abre mão, mesmo quando ninguém está vendo. Escreva três desses valores e lembre uma situação em que cada um deles guiou uma decisão sua.',
        cdLink: getLinkVyra(51051, 'PV51_ESPIRITUALIDADE'),
      },
      {
        dsTitulo: 'Minhas dificuldades',
        dsTexto:
          'Dar nome a uma dificuldade já diminui o tamanho dela. Separe as que dependem de você das que não dependem e escolha uma do primeiro grupo para enfrentar neste módulo.\n\nRegistre também uma foto sua agora e outra no fim do curso: a comparação mostra o quanto você caminhou.',
        cdLink: getLinkVyra(51052, 'PV51_DIFICULDADES'),
        componente: SelfieComponent,
      },
    ],
  },
  {
    dsTitulo: '6. Autorresponsabilidade',
    data: [
      {
        dsTitulo: 'O que está nas minhas mãos',
        dsTexto:
          'Autorresponsabilidade não é culpa: é reconhecer a parte que cabe a você e agir sobre ela. Troque "não tive tempo" por "escolhi outra coisa" durante uma semana. Você vai perceber quantas decisões estavam escondidas atrás de uma desculpa.',
        cdLink: getLinkVyra(51061, 'PV51_AUTORRESPONSABILIDADE'),
      },
    ],
  },
  {
    dsTitulo: '7. Construindo o projeto de vida',
    dsTexto:
      'Até aqui você reuniu sonhos, valores, aliados e dificuldades. Agora é hora de juntar tudo em um só lugar.\n\nNas próximas três etapas você vai:\n• mapear o seu estado atual;\n• descrever o estado desejado;\n• ligar os dois com um plano de ação.\n\nSepare as suas anotações antes de continuar.',
  },
  {
    dsTitulo: '8. Mapeando seu estado atual',
    data: [
      {
        dsTitulo: 'Minha história',
        dsTexto:
          'Desenhe uma linha do tempo com os momentos que mais marcaram você. Ao lado de cada um, anote o que aprendeu. As forças que ajudaram no passado continuam à disposição hoje.',
        cdLink: getLinkVyra(51081, 'PV51_MINHA_HISTORIA'),
      },
      {
        dsTitulo: 'Minha rotina',
        dsTexto:
          'Durante três dias, anote como usa cada hora. Não tente melhorar nada ainda: o objetivo é ver a rotina como ela é. Depois, marque o que aproxima e o que afasta você dos seus sonhos.',
        cdLink: getLinkVyra(51082, 'PV51_MINHA_ROTINA'),
      },
      {
        dsTitulo: 'Meus recursos',
        dsTexto:
          'Recursos não são apenas dinheiro. Conhecimentos, contatos, saúde, tempo livre e boa reputação também contam. Liste o que você já tem antes de pensar no que falta.',
        cdLink: getLinkVyra(51083, 'PV51_MEUS_RECURSOS'),
      },
    ],
  },
  {
    dsTitulo: '9. Mapeando seu estado desejado',
    data: [
      {
        dsTitulo: 'Um dia daqui a cinco anos',
        dsTexto:
          'Descreva uma terça-feira comum daqui a cinco anos. Onde você acorda? Com quem fala? Em que trabalha? Os detalhes de um dia simples dizem mais sobre o futuro desejado do que grandes conquistas.',
        cdLink: getLinkVyra(51091, 'PV51_CINCO_ANOS'),
      },
      {
        dsTitulo: 'O que quero aprender',
        dsTexto:
          'Compare esse dia com a sua vida de hoje. Que conhecimentos a pessoa do futuro tem e você ainda não? Escolha no máximo três e procure onde cada um deles já aparece no seu curso.',
        cdLink: getLinkVyra(51092, 'PV51_APRENDER'),
      },
      {
        dsTitulo: 'De que estou disposto a abrir mão',
        dsTexto:
          'Toda escolha tem um preço, pago em tempo, conforto ou dinheiro. Escreva o que você aceita deixar para depois e o que não negocia. Um objetivo só é seu quando o preço também é.',
        cdLink: getLinkVyra(51093, 'PV51_ABRIR_MAO'),
      },
    ],
  },
  {
    dsTitulo: '10. Estabelecendo plano de ação',
    data: [
      {
        dsTitulo: 'Metas que cabem no calendário',
        dsTexto:
          'Uma boa meta é específica, mensurável, possível, relevante e tem prazo. "Estudar mais" é um desejo; "estudar duas horas às terças e quintas até junho" é uma meta. Reescreva dessa forma os seus dois sonhos principais.',
        cdLink: getLinkVyra(51101, 'PV51_METAS'),
      },
      {
        dsTitulo: 'Primeiros passos',
        dsTexto:
          'Divida cada meta até chegar a algo que possa ser feito em menos de uma hora. O primeiro passo deve ser tão pequeno que não haja motivo para adiá-lo. Marque o dia e a hora em que ele vai acontecer.',
        cdLink: getLinkVyra(51102, 'PV51_PRIMEIROS_PASSOS'),
      },
      {
        dsTitulo: 'Quando algo der errado',
        dsTexto:
          'Imprevistos fazem parte do plano. Para cada obstáculo provável, combine antes uma saída: "se eu perder a aula ao vivo, assisto à gravação no sábado de manhã". Quem decide com calma não precisa decidir no aperto.',
        cdLink: getLinkVyra(51103, 'PV51_IMPREVISTOS'),
      },
      {
        dsTitulo: 'Acompanhando o caminho',
        dsTexto:
          'Reserve quinze minutos por semana para rever o plano. O que foi feito? O que travou? O que muda na próxima semana? Convide um dos seus aliados para essa conversa uma vez por mês.',
        cdLink: getLinkVyra(51104, 'PV51_ACOMPANHAMENTO'),
      },
    ],
  },
  {
    dsTitulo: '11. Considerações finais',
    data: [
      {
        dsTitulo: 'O projeto continua',
        dsTexto:
          'Você termina a disciplina com um plano escrito, e isso já o coloca à frente de onde começou. Volte a ele no início de cada módulo e ajuste o que for preciso. Mudar de rota não é desistir: é sinal de que você continua atento ao caminho.',
        cdLink: getLinkVyra(51111, 'PV51_CONSIDERACOES_FINAIS'),
      },
    ],
  },
  {dsTitulo: '12. Avaliação', flDestacar: true, data: [atividades('KRM12')]},
];
