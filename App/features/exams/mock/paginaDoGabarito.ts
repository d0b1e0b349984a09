/*
 * Builds a page that posts its own form to the answer key address as soon as its DOM is ready.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {Base64Util} from '@/core/texts/Base64Util';
import {escapeHtml} from '@/core/texts/escapeHtml';

/**
 * The order of the joined values matters: user 7, questionnaire 12 and token t become "7|12|t"
 * before encoding.
 */
export function paginaDoGabarito(cdUsuario: string, idQuestionarioAluno: string, token: string): string {
  const encoding = Base64Util.encodeText([cdUsuario, idQuestionarioAluno, token].join('|'));
  return `<!doctype html>
<html>
<head><script>addEventListener('DOMContentLoaded', () => document.forms.init.submit());</script></head>
<body>
<form name="init" id="init" method="POST" target="_self" action="${escapeHtml(EnvironmentConfig.baseUrlGabarito)}">
<input type="hidden" id="encoding" name="encoding" value="${encoding}">
</form>
</body>
</html>`;
}
