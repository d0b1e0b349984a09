/** The headers that every request to the microservice gateway has. */
export const gatewayHeaders = {'Cache-Control': 'no-cache', Connection: 'keep-alive', Accept: '*/*'};
