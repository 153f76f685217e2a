/*
 * Chooses the address in a fixed order: one from `getServiceAddress` wins, then come the
 * environments with a rule of their own, then the configured value.
 */
import { getConfigValue, GraphQLEnv, graphqlGatewayEnv } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';

const gatewayOf = (env: string) => `https://gateway.${env}.velkaro.example/graphql`;

/** The gateway's GraphQL address. */
export function getGraphqlGatewayApiUrl(): string {
  const standIn = getServiceAddress('gateway');
  if (standIn) return standIn;
  const env = graphqlGatewayEnv();
  if (env === GraphQLEnv.TEST) return gatewayOf(GraphQLEnv.DEV);
  if (env === GraphQLEnv.LOCAL) return 'http://localhost:3002/graphql';
  const { gqlGatewayApiUrl } = getConfigValue({ key: 'aws', defaultValue: {} }) as {
    gqlGatewayApiUrl?: string;
  };
  // `||` and not `??`, so an empty configured address also gives way to the one built from the
  // environment's name.
  return gqlGatewayApiUrl || gatewayOf(env);
}
