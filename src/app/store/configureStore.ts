import { applyMiddleware, legacy_createStore, type Middleware, type Reducer } from 'redux';

export const configureStore = <State>(reducer: Reducer<State>, middlewares: Middleware[]) =>
  legacy_createStore(reducer, applyMiddleware(...middlewares));
