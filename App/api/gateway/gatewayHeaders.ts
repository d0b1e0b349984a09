/** What every request to the microservice gateway carries. */
export const gatewayHeaders = {'Cache-Control': 'no-cache', Connection: 'keep-alive', Accept: '*/*'};
