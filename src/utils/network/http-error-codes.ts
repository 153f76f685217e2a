/** HTTP statuses that the gateway passes on in a GraphQL error's `extensions.statusCode`. */
export enum HttpErrorCodes {
  BadRequest = 400,
  Unauthorized = 401,
  Conflict = 409,
  TooManyRequests = 429,
  InternalServerError = 500,
}

export enum QUERY_TYPE {
  LambdaGraphqlQuery = 0,
  SanityGroqQuery = 1,
  SanityGraphqlQuery = 2,
  GatewayGraphqlQuery = 3,
}
