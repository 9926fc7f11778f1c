export { VornaKasir } from './home/VornaKasirScreen';
