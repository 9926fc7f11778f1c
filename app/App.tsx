import { Route } from './navigation/Route';

export function App() {
  return <Route />;
}
