import type {SecaoVyra} from './BlocoConteudoVyra';
import {getLinkVyra} from './getLinkVyra';
import {atividades} from './partesComuns';

/** STAND-INS: the university's own lessons and videos have to replace these texts and video numbers. */
export const identificacaoDeOportunidades: readonly SecaoVyra[] = [
  {dsTitulo: '1. Apresentação', cdLink: getLinkVyra(52010, 'IO52_APRESENTACAO')},
  {
    dsTitulo: '2º Mercado de trabalho - Atividade Avaliativa',
    flDestacar: true,
    data: [
      {
        dsTexto:
          'O mercado de trabalho é o encontro entre quem oferece trabalho e quem precisa dele. Ele muda com a tecnologia, a economia e os hábitos das pessoas. Acompanhar notícias e vagas da sua área toda semana ajuda a perceber as mudanças antes que elas batam à porta.',
        cdLink: getLinkVyra(52021, 'IO52_MERCADO_DE_TRABALHO'),
      },
      {
        dsTitulo: 'Cartaz do emprego dos sonhos',
        dsTexto:
          'Crie um cartaz que mostre o emprego dos seus sonhos: a função, o lugar, as pessoas e o que você faz em um dia comum.\n\nPara enviar:\n• abra a atividade abaixo;\n• anexe a imagem do cartaz como resposta;\n• toque em responder e, depois, em finalizar.',
        ...atividades('VORTENAPRAXA'),
      },
    ],
  },
  {
    dsTitulo: '3. Emprego e Empregabilidade',
    data: [
      {
        dsTexto:
          'Emprego é o vínculo que você tem hoje; empregabilidade é a capacidade de conseguir e manter bons vínculos ao longo da vida. O emprego pode acabar por decisão de outra pessoa. A empregabilidade cresce com cada curso, projeto e relação que você cultiva.',
        cdLink: getLinkVyra(52031, 'IO52_EMPREGABILIDADE'),
      },
    ],
  },
  {
    dsTitulo: '4. Perfil profissional contemporâneo',
    data: [
      {
        dsTexto:
          'As empresas procuram quem resolve problemas, aprende rápido e trabalha bem com os outros. O conhecimento técnico abre a porta, mas é o comportamento que mantém o profissional na sala. Releia três vagas da sua área e sublinhe as competências que se repetem.',
        cdLink: getLinkVyra(52041, 'IO52_PERFIL_PROFISSIONAL'),
      },
      {
        dsTitulo: 'Aprender a vida toda',
        dsTexto:
          'Metade do que se usa em uma profissão muda em poucos anos. Por isso, mais importante do que saber tudo é saber aprender. Escolha um tema por trimestre, reserve um horário fixo e ensine a alguém o que aprendeu.',
        cdLink: getLinkVyra(52042, 'IO52_APRENDIZADO_CONTINUO'),
      },
    ],
  },
  {
    dsTitulo: '5. Identificando oportunidades',
    data: [
      {
        dsTexto:
          'Uma oportunidade costuma aparecer disfarçada de reclamação. Quando várias pessoas se queixam da mesma coisa, existe ali um problema à espera de solução. Durante uma semana, anote as queixas que ouvir e marque as que você saberia ajudar a resolver.',
        cdLink: getLinkVyra(52051, 'IO52_OPORTUNIDADES'),
      },
    ],
  },
  {
    dsTitulo: '6. Empreendedorismo como carreira profissional',
    data: [
      {
        dsTexto:
          'Empreender é assumir a tarefa de transformar uma ideia em algo que tenha valor para outras pessoas. Isso pode acontecer em uma empresa própria, em um projeto social ou dentro da empresa onde você trabalha. Em todos os casos, comece conversando com quem vai usar a solução.',
        cdLink: getLinkVyra(52061, 'IO52_EMPREENDEDORISMO'),
      },
      {
        dsTitulo: 'Da ideia ao primeiro teste',
        dsTexto:
          'Antes de investir dinheiro, teste a ideia em tamanho pequeno. Ofereça o produto a dez pessoas, observe o que elas fazem e pergunte o que pagariam por ele. Um teste que falha cedo custa pouco e ensina muito.',
        cdLink: getLinkVyra(52062, 'IO52_PRIMEIRO_TESTE'),
      },
    ],
  },
  {
    dsTitulo: '7. Considerações finais',
    data: [
      {
        dsTexto:
          'Você conheceu o mercado, o perfil que ele procura e duas formas de construir uma carreira. Escolha agora uma oportunidade real, como uma vaga, um curso ou um problema do seu bairro. Dê o primeiro passo ainda nesta semana.',
        cdLink: getLinkVyra(52071, 'IO52_CONSIDERACOES_FINAIS'),
      },
    ],
  },
  {dsTitulo: '8. Avaliação', flDestacar: true, data: [atividades('KRM8')]},
];
