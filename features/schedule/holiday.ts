/** What both screens change, see `makeSure`. */
export const HOLIDAY = {
  about: 'store holiday',
  name: 'Jadwal libur toko',
  where: 'Periksa "Jadwal Operasional Toko"',
};
