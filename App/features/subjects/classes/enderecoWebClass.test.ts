import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {enderecoWebClass} from './enderecoWebClass';

test('the page of a recorded class gets its keys from where the settings say', () => {
  // MD5 of "1" is c4ca4238a0b923820dcc509a6f75849b, that of "abc" 900150983cd24fb0d6963f7d28e17f72.
  expect(enderecoWebClass(1, 'abc', 2)).toBe(
    `${EnvironmentConfig.baseLinkWebClass}/aula/login/redirect.aspx?aula=1&login=abc&t=2` +
      '&chaveTransmissao=a4238a0b923820dcc&chaveCliente=cd24fb0d6963f7d28&v=n2&yt=1',
  );
  expect(enderecoWebClass(1, 'a&b')).toContain('&login=a%26b&t=&');
});
